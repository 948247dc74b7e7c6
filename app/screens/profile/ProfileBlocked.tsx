import { UnhappyState } from '@/components/states/UnhappyState';
import { useTranslation } from '@/i18n';

import type { CollapsingHeaderPage } from './CollapsingHeaderPages';

interface ProfileBlockedProps extends CollapsingHeaderPage {
  isBlocked: boolean; // by the viewer, not by the other
  onUnblock: () => void;
}

/** Replaces a profile if one of both users has blocked the other. */
export function ProfileBlocked({
  isBlocked,
  onUnblock,
  contentContainerStyle,
  renderScrollComponent,
}: ProfileBlockedProps) {
  const { t } = useTranslation();
  return renderScrollComponent({
    contentContainerStyle,
    children: isBlocked ? (
      <UnhappyState
        buttonText={t('profile:PROFILE_UNBLOCK')}
        onButtonPress={onUnblock}
        text={t('profile:PROFILE_BLOCKED_MESSAGE')}
      />
    ) : (
      <UnhappyState text={t('profile:USER_BLOCKED_MESSAGE')} />
    ),
  });
}
