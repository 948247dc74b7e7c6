import { roomPages, roomRoute } from '@/routing/routes';

import { ScreenFrame } from './ScreenFrame';
import { roomScreenOf } from './screens';
import { plain, Stack } from './ScreenStack';

interface RoomTabProps {
  route: { name: string; params?: { id?: string } | undefined };
}

/** A chat room: in a tab that is named by the room's id, or above other pages. */
export function RoomTab({ route: { name, params } }: RoomTabProps) {
  const id = params?.id ?? name;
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
