import { lastingForms, useLastingForm } from '@/hooks/lastingForms';

import type { ComposeForm } from './composeForm';

interface RoomForm extends ComposeForm {
  pending: object[]; // one for each selection that is still being prepared
}

const forms = lastingForms<RoomForm>('roomForms', {
  caption: '',
  tags: [],
  media: [],
  pending: [],
});

/** The unsent text and media of a room, the same wherever the room is open. */
export const useRoomForm = (roomId: string) => useLastingForm(forms, roomId);
