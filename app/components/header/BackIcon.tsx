import { IconButton } from '@/components/controls/IconButton';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';

/** The back chevron of screens that draw their own top. */
export function BackIcon({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  return (
    <IconButton
      edge="left"
      icon={{ set: 'entypo', name: 'chevron-left' }}
      label={t('general:GENERAL_BACK')}
      onPress={onPress ?? goBack}
      size={30}
      testID="back_btn"
    />
  );
}
