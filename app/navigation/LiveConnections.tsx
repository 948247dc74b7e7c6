import { useRealtimeEvents } from '@/hooks/api/realtime';
import { useChatSocket } from '@/hooks/useChatSocket';

/** What brings in other people's doings while somebody is signed in. */
export function LiveConnections() {
  useRealtimeEvents();
  useChatSocket();
  return null;
}
