import { useSyncExternalStore } from 'react';

import type { ChangeForm } from '@/hooks/useFormValues';
import { onSignOut } from '@/services/session';
import { makeListeners } from '@/utils/listeners';

import type { ComposeForm } from './composeForm';

interface RoomForm extends ComposeForm {
  coming: object[]; // one for each choice whose media are still being made ready
}

const empty: RoomForm = { caption: '', tags: [], media: [], coming: [] };

/** By room: one that is open in its tab may be open above other pages, too. */
const forms = new Map<string, RoomForm>();
const { subscribe, notify } = makeListeners();
onSignOut('roomForms', () => forms.clear());

/** What the user is writing in a room, whichever way it was opened. `latest` has a change at once. */
export function useRoomForm(roomId: string) {
  const latest = () => forms.get(roomId) ?? empty;
  const change: ChangeForm<RoomForm> = (fields) => {
    const now = latest();
    forms.set(roomId, { ...now, ...(typeof fields === 'function' ? fields(now) : fields) });
    notify();
  };
  return { values: useSyncExternalStore(subscribe, latest), latest, change };
}
