import { ScreenStack } from './ScreenStack';

/** Live streams, challenges and events, each a page below the tab's header. */
export function ExperiencesTab() {
  return (
    <ScreenStack names={['Experiences Challenges', 'Experiences Live', 'Experiences Events']} />
  );
}
