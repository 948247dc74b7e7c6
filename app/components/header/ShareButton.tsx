/*
 * Renders a share button whose edge, icon and label are fixed, since they come after the spread
 * props; the caller supplies the action and the loading flag.
 */
import { IconButton } from '@/components/controls/IconButton';
import { useTranslation } from '@/i18n';

interface ShareButtonProps {
  onPress: () => void;
  isLoading?: boolean;
}

/** At the right end of a header. */
export function ShareButton(props: ShareButtonProps) {
  const { t } = useTranslation();
  return (
    <IconButton
      {...props}
      edge="right"
      icon={{ set: 'material', name: 'share' }}
      label={t('general:GENERAL_SHARE')}
    />
  );
}
