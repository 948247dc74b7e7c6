import { useTranslation } from '@/i18n';

import { TabHeader } from './TabHeader';

const pages = [
  { name: 'Experiences Live', title: 'tab:TAB_LIVE', event: 'vm_experiences_live' },
  {
    name: 'Experiences Challenges',
    title: 'tab:TAB_CHALLENGES',
    event: 'vm_experiences_challenges',
  },
  { name: 'Experiences Events', title: 'tab:TAB_EVENTS', event: 'vm_experiences_events' },
] as const;

/** `page` is the name of the page on screen; its stack has none before it is first shown. */
export function ExperiencesTabHeader({
  page = 'Experiences Challenges',
}: {
  page?: string | undefined;
}) {
  const { t } = useTranslation();
  return <TabHeader page={page} pages={pages.map((one) => ({ ...one, title: t(one.title) }))} />;
}
