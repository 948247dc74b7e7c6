/*
 * Renders a chevron button that runs the caller's onPress, or the action of useGoBack when none is
 * given.
 */
import { IconButton } from '@/components/controls/IconButton';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';

interface BackButtonProps {
  /**
   * Replaces going back altogether, so a handler that should also leave the screen has to navigate
   * itself.
   */
  onPress?: () => void;
  color?: string;
}

/** A larger back chevron, in white over pictures for instance. */
export function BackButton({ onPress, color }: BackButtonProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  return (
    <IconButton
      color={color}
      icon={{ set: 'material', name: 'chevron-left' }}
      label={t('general:GENERAL_BACK')}
      onPress={onPress ?? goBack}
      size={35}
    />
  );
}
