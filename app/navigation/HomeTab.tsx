/*
 * Shows the home tab's stack of screens with the new-group dialog beside it. A press announced on
 * the event bus opens the dialog for group leaders and takes everybody else straight to the rooms
 * they can join.
 */
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { go } from '@/routing/navigate';
import { tabScreens } from '@/routing/routes';
import { NewGroup } from '@/screens/home/NewGroup';
import { HOME_PAGE_EVENTS, useBusEvent } from '@/services/eventBus';
import { useAppSelector } from '@/store';

import { ScreenStack } from './ScreenStack';
import { useBranchAndNavigationConfig } from './useBranchAndNavigationConfig';

export function HomeTab() {
  useBranchAndNavigationConfig();
  const isLeader = useAppSelector(({ authentication }) =>
    Boolean(authentication.profileData.is_group_leader)
  );
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  useBusEvent(HOME_PAGE_EVENTS.NEW_GROUP_PRESS, () => {
    if (isLeader) onToggleVisibility(true);
    else go('Joinnable GC Rooms');
  });
  // Returns the handler instead of navigating during render. It closes the dialog first, since
  // this tab stays mounted under the new screen and would keep it open.
  const leaveTo = (name: 'Create Group' | 'Joinnable GC Rooms') => () => {
    onToggleVisibility(false);
    go(name);
  };
  return (
    <>
      <ScreenStack names={tabScreens.home} />
      <NewGroup
        isVisible={isVisible}
        onClose={onToggleVisibility}
        onCreate={leaveTo('Create Group')}
        onJoin={leaveTo('Joinnable GC Rooms')}
      />
    </>
  );
}
