/** Deleting and pinning messages. */
import { groupChat } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import { failureOf } from '@/models/http';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { retryUntilGone } from '@/services/retryUntilGone';

import { useUserAction } from '../../useUserAction';
import { filterDeletedChat, pinMessageHandler, unpinMessageHandler } from './chatCache';
import { orReport } from './roomQueries';

/** With the tags that errors are reported under. */
const tags = {
  pin: '@onPinMessage',
  unpin: '@onUnpinMessage',
  deleteForEveryone: '@deleteForEveryone',
  deleteForMe: '@deleteForMe',
};
type Action = keyof typeof tags;

/** One action at a time. Success shows in the room; only a failure shows a toast. */
export function useMessageActions(roomId: string, messageId: string) {
  const { t } = useTranslation();
  const remove = async (whom: 'everyone' | 'myself') => {
    await retryUntilGone(() => groupChat.deleteMessage(roomId, messageId, whom));
    filterDeletedChat(roomId, messageId);
  };
  const actions = {
    async pin() {
      const { data } = await retryUntilAnswered(() => groupChat.pinMessage(roomId, messageId));
      pinMessageHandler(roomId, messageId, data.data);
    },
    async unpin() {
      await retryUntilAnswered(() => groupChat.unpinMessage(roomId, messageId));
      unpinMessageHandler(roomId, messageId);
    },
    deleteForEveryone: () => remove('everyone'),
    deleteForMe: () => remove('myself'),
  };
  const { action } = useUserAction({
    act: ({ name }: { name: Action }) =>
      orReport(tags[name], actions[name]).catch((error: unknown) => {
        // Somebody else has deleted it: there is no event for that.
        if (failureOf(error) === 'missing') filterDeletedChat(roomId, messageId);
        throw error;
      }),
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return (name: Action) => void action({ name });
}
