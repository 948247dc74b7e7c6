import { roomPages, roomRoute } from '@/routing/routes';

import { ScreenFrame } from './ScreenFrame';
import { roomScreenOf } from './screens';
import { plain, Stack } from './ScreenStack';

/** The tab of a chat room, which is named by the room's id. */
export function RoomTab({ route: { name: id } }: { route: { name: string } }) {
  return (
    <Stack.Navigator
      screenLayout={({ children }) => <ScreenFrame isRoom>{children}</ScreenFrame>}
      screenOptions={plain}>
      {roomPages.map((page) => (
        <Stack.Screen
          component={roomScreenOf(page)}
          initialParams={{ id }}
          key={page}
          name={roomRoute(id, page)}
        />
      ))}
    </Stack.Navigator>
  );
}
