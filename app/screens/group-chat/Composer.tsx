/*
 * Holds the one message that is being written, and shares it between the chat bar and the media
 * preview, which both submit through the same send function. Photos and videos come in through
 * add, which notes each pick as pending before it starts. Closing the preview empties both the
 * media and the pending picks, so a pick that finishes later is ignored.
 */
import { sendMessages } from '@/hooks/api/chat/messageSending';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { ChatRoomDetail } from '@/models/records';
import { dismissKeyboard } from '@/platform/keyboard';
import { mixpanel } from '@/services/analytics';

import { MediaOptionsSheet } from './compose/MediaOptionsSheet';
import { MediaPreviewModal } from './compose/MediaPreviewModal';
import type { AddMedia } from './composeForm';
import { composeContents } from './composing';
import { GroupChatInput } from './GroupChatInput';
import { useRoomForm } from './useRoomForm';

interface ComposerProps {
  roomId: string;
  room: ChatRoomDetail | undefined;
  onSent: () => void;
}

/** Writes and sends messages, with photos or a video. */
export function Composer({ roomId, room, onSent }: ComposerProps) {
  const { values, latest, change } = useRoomForm(roomId);
  const options = useVisibilityToggle();

  const add: AddMedia = async (pick) => {
    // Serves only as an identity: two empty objects are never the same, so picks that run at once
    // stay apart.
    const choice = {};
    change(({ pending }) => ({ pending: [...pending, choice] }));
    // The result can arrive many renders later, so it is merged into the form as it is then. New
    // media go in front: rawon picked after soto gives rawon, soto.
    await pick((picked) =>
      // Unless the preview has been closed meanwhile.
      change(({ media, pending }) =>
        pending.includes(choice) ? { media: [...picked, ...media] } : {}
      )
    );
    change(({ pending }) => ({ pending: pending.filter((other) => other !== choice) }));
  };

  const send = () => {
    dismissKeyboard();
    // The values of this render would still hold the text at a quick second tap and send it twice.
    const message = latest();
    const isEmpty = message.caption.trim() === '' && message.media.length === 0;
    if (isEmpty) return; // a second tap
    if (!room) return; // the text stays in the field until the room has loaded
    const event = message.media.length > 0 ? 'send_media' : 'send_text';
    mixpanel.track(event, { gc_name: room.title, gc_id: roomId });
    // Not awaited, so the field is cleared at once. The contents are composed from message, which
    // was read before the clearing.
    void sendMessages(roomId, composeContents(message));
    change({ caption: '', tags: [], media: [] });
    onSent();
  };
  return (
    <>
      <GroupChatInput
        canSend={room !== undefined}
        caption={values.caption}
        change={change}
        onSubmit={send}
        showMedia={() => {
          dismissKeyboard();
          options.onToggleVisibility(true);
        }}
        tags={values.tags}
      />
      {room && (
        <MediaOptionsSheet
          add={add}
          isVisible={options.isVisible}
          onClose={options.onToggleVisibility}
          roomId={roomId}
        />
      )}
      <MediaPreviewModal
        add={add}
        change={change}
        fields={values}
        isWaiting={values.pending.length > 0}
        onClose={() => change({ media: [], pending: [] })}
        onSubmit={send}
      />
    </>
  );
}
