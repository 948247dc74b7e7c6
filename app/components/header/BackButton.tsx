import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

interface BackButtonProps {
  onPress?: () => void;
  color?: string;
}

/** A larger back chevron, in white over pictures for instance. */
export function BackButton({ onPress, color = colors.black }: BackButtonProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  return (
    <Touchable aria-label={t('general:GENERAL_BACK')} hitSlop={6} onPress={onPress ?? goBack}>
      <Icon set="material" name="chevron-left" color={color} size={35} />
    </Touchable>
  );
}
