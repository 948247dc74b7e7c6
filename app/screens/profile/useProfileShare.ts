/*
 * Builds the share link and message of a profile and returns a handler that records the press
 * before it toggles the sheet, along with the function that renders the sheet.
 */
import { useShareSheet } from '@/components/share/useShareSheet';
import { useTranslation } from '@/i18n';
import type { Person } from '@/models/records';
import { getDeeplinkParamsProfile } from '@/routing/shareLinks';
import { mixpanel } from '@/services/analytics';

/** The share sheet of the own profile or of somebody else's. */
export function useProfileShare(person: Person, isOwn: boolean) {
  const { t } = useTranslation();
  // The name is put in through a function, because a plain replacement string would have patterns
  // such as $& in a name expanded.
  const { onToggleShare, renderShareOverlay } = useShareSheet({
    id: person.id,
    link: getDeeplinkParamsProfile(person),
    message: isOwn
      ? t('share:SHARE_PRIVATE_PROFILE')
      : t('share:SHARE_PUBLIC_PROFILE').replace('{name}', () => person.name),
  });
  const onShare = () => {
    mixpanel.track('profile_share_press', { id: person.id });
    onToggleShare();
  };
  return { onShare, renderShareOverlay };
}
