import { useEffect } from 'react';

import { subscribeToTopic } from '@/platform/pushMessages';

/** From here on the device gets a topic's pushes; that it fails changes nothing on screen. */
export const followTopic = (topic: string) => {
  if (topic) subscribeToTopic(topic).catch(() => {});
};

/** Opening a page means interest in its topic. */
export function useTopic(topic: string | undefined) {
  useEffect(() => {
    if (topic) followTopic(topic);
  }, [topic]);
}
