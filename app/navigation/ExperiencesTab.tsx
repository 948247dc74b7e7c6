import { tabScreens } from '@/routing/routes';

import { ScreenStack } from './ScreenStack';

/** Live streams, challenges and events, each a page below the tab's header. */
export const ExperiencesTab = () => <ScreenStack names={tabScreens.experiences} />;
