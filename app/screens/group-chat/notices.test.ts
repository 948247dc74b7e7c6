import { getTranslation } from '@/i18n';
import type { Role } from '@/models/records';

import { noticeOf } from './notices';

const { t } = getTranslation();
const names = [
  '$& Ana',
  'Budi',
  'Citra',
  'Dewi',
  'Eka',
  'Farah',
  'Gita',
  'Hana',
  'Ida',
  'Joko',
  'Kiki',
];
const people = names.map((displayName, index) => ({
  id: String(index + 1),
  displayName,
  username: '',
  picture: '' as const,
}));

test.each<[type: string, first: number, last: number, role: Role, notice: string | null]>([
  ['MemberAdded', 1, 1, 'member', 'You have been added.'],
  ['MemberAdded', 2, 3, 'member', 'Eka added Budi and Citra'],
  ['MemberAdded', 1, 11, 'owner', 'Eka added $& Ana, Budi, Citra, Dewi, Eka and 6 others.'],
  ['MemberRemoved', 1, 1, 'member', 'Eka removed $& Ana'],
  ['AdminAssigned', 1, 1, 'owner', 'You are now an admin'],
  ['AdminAssigned', 2, 2, 'admin', 'Budi is now an admin'],
  ['AdminAssigned', 2, 2, 'member', null],
  ['AdminRemoved', 1, 1, 'member', 'You are no longer an admin'],
  ['AdminRemoved', 2, 2, 'member', null],
])('%s of no. %i to %i reads to the first, who is %s: %s', (type, first, last, role, notice) => {
  const users = people.slice(first - 1, last);
  const content = { type: `announcement${type}` as 'announcementMemberAdded', meta: { users } };
  const message = {
    contents: [content] as [typeof content],
    sender: { id: '5', displayName: 'Eka' },
  };
  expect(noticeOf(message, { id: '1', role }, t)).toBe(notice);
});
