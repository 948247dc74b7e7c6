import { useState } from 'react';

import { sendMessages } from '@/hooks/api/chat/messageSending';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { ChatRoomDetail } from '@/models/records';
import { dismissKeyboard } from '@/platform/keyboard';
import { mixpanel } from '@/services/analytics';

import { MediaOptionsSheet } from './compose/MediaOptionsSheet';
import { MediaPreviewModal } from './compose/MediaPreviewModal';
import type { ComposeForm, SetComposeValue } from './composeForm';
import { composeContents } from './composing';
import { GroupChatInput } from './GroupChatInput';

const empty: ComposeForm = { caption: '', tags: [], media: [] };

interface ComposerProps {
  room: ChatRoomDetail | undefined;
  onSent: () => void;
}

/** Where the user writes into a room, and picks what goes with it. */
export function Composer({ room, onSent }: ComposerProps) {
  const [form, setForm] = useState(empty);
  const setValue: SetComposeValue = (field, value) =>
    setForm((present) => ({ ...present, [field]: value }));
  const options = useVisibilityToggle();
  const preview = useVisibilityToggle();

  const send = () => {
    dismissKeyboard();
    if (!room) return; // nothing is lost until it is there
    const { id, title } = room;
    const event = form.media.length > 0 ? 'send_media' : 'send_text';
    mixpanel.track(event, { gc_name: title, gc_id: id });
    sendMessages(id, composeContents(form));
    setForm(empty);
    onSent();
  };
  return (
    <>
      <GroupChatInput
        canSend={room !== undefined}
        caption={form.caption}
        onSubmit={send}
        setValue={setValue}
        showMedia={() => {
          dismissKeyboard();
          options.onToggleVisibility(true);
        }}
        tags={form.tags}
      />
      {room && (
        <MediaOptionsSheet
          isVisible={options.isVisible}
          onClose={options.onToggleVisibility}
          roomId={room.id}
          setMedia={(picked) => {
            preview.onToggleVisibility(true);
            setForm((present) => ({ ...present, media: [...picked, ...present.media] }));
          }}
        />
      )}
      <MediaPreviewModal
        fields={form}
        isVisible={preview.isVisible}
        onClose={() => {
          preview.onToggleVisibility(false);
          setValue('media', []);
        }}
        onSubmit={send}
        setValue={setValue}
      />
    </>
  );
}
