/*
 * Turns an announcement in a room into a sentence for the person who reads it. The wording depends
 * on whether the announcement is about the viewer alone, and changes of admins are told to plain
 * members only if they concern them. Names are joined first and then filled into the translated
 * text.
 */
import { fill, type TextKey } from '@/i18n';
import { isAnnouncement, type RoomMessage } from '@/models/messages';
import type { Role } from '@/models/records';

type Translate = (key: TextKey) => string;

/**
 * Up to 10 names are written out; from 11 on only the first 5 are, and the rest are counted: 11 -
 * 5 gives "6 others".
 */
const MOST_NAMES = 10;
const FIRST_NAMES = 5;

/** "Ana, Budi and Citra", or "Ana, Budi, Citra, Dewi, Eka and 6 others." */
function listNames(names: string[], t: Translate) {
  const and = t('general:GENERAL_AND');
  if (names.length > MOST_NAMES) {
    const first = names.slice(0, FIRST_NAMES).join(', ');
    return `${first} ${and} ${names.length - FIRST_NAMES} ${t('general:GENERAL_OTHERS')}.`;
  }
  // No names give an empty string, and a single name stands without "and".
  const last = names.at(-1) ?? '';
  return names.length > 1 ? `${names.slice(0, -1).join(', ')} ${and} ${last}` : last;
}

/**
 * The text of an announcement for this user; null if it isn't meant for everybody, undefined for
 * ordinary messages.
 */
export function noticeOf(
  { sender, contents: [content] }: RoomMessage,
  viewer: { id: string; role: Role | undefined },
  t: Translate
): string | null | undefined {
  if (!isAnnouncement(content)) return undefined;
  // Announcements whose meta has no users are treated as having an empty list.
  const users = ('users' in content.meta && content.meta.users) || [];
  const [first] = users;
  // Only the first user is compared, so the viewer's place in the list matters.
  const isAboutViewer = first?.id === viewer.id;
  const isViewer = isAboutViewer && users.length === 1;
  const names = listNames(
    users.map(({ displayName }) => displayName),
    t
  );
  const byAdmin = { sender: sender?.displayName ?? '', members: names };
  // Any role but "member" passes, an undefined one included.
  const isForViewer = viewer.role !== 'member' || isAboutViewer;
  switch (content.type) {
    case 'announcementMemberAdded':
      return isViewer
        ? t('home:ADDED_GROUP_SUBTITLE')
        : fill(t('home:ADMIN_ADDED_MEMBERS'), byAdmin);
    case 'announcementMemberRemoved':
      return fill(t('home:ADMIN_REMOVED_MEMBERS'), byAdmin);
    case 'announcementAdminAssigned':
      if (isViewer) return t('home:ADMIN_GIVEN_SUBTITLE');
      return isForViewer ? fill(t('home:ADMINS_ADDED_SUBTITLE'), { user: names }) : null;
    case 'announcementAdminRemoved':
      if (isViewer) return t('home:ADMIN_TAKEN_SUBTITLE');
      return isForViewer ? fill(t('home:ADMIN_REMOVED_SUBTITLE'), { user: names }) : null;
    default:
      // An announcement without a wording of its own gives null, not undefined, so it can still be
      // told from an ordinary message.
      return null;
  }
}
