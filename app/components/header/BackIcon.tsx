import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';

/** The back chevron of screens that draw their own top. */
export function BackIcon({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  return (
    <Touchable
      aria-label={t('general:GENERAL_BACK')}
      hitSlop={10}
      onPress={onPress ?? goBack}
      testID="back_btn">
      <Icon set="entypo" name="chevron-left" size={30} />
    </Touchable>
  );
}
