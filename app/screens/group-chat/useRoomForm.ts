import { useSyncExternalStore } from 'react';

import type { ChangeForm } from '@/hooks/useFormValues';
import { onSignOut } from '@/services/session';
import { makeListeners } from '@/utils/listeners';

import type { ComposeForm } from './composeForm';

interface RoomForm extends ComposeForm {
  coming: object[]; // one for each selection that is still being prepared
}

const empty: RoomForm = { caption: '', tags: [], media: [], coming: [] };

/** By room, because a room can be open twice: in its tab and above other pages. */
const forms = new Map<string, RoomForm>();
const { subscribe, notify } = makeListeners();
onSignOut('roomForms', () => forms.clear());

/**
 * The unsent text and media of a room, the same wherever the room is open. `latest` returns them
 * before the next render, too.
 */
export function useRoomForm(roomId: string) {
  const latest = () => forms.get(roomId) ?? empty;
  const change: ChangeForm<RoomForm> = (fields) => {
    const now = latest();
    forms.set(roomId, { ...now, ...(typeof fields === 'function' ? fields(now) : fields) });
    notify();
  };
  return { values: useSyncExternalStore(subscribe, latest), latest, change };
}
