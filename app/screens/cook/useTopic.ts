import { useEffect } from 'react';

import { subscribeToTopic } from '@/platform/pushMessages';

/** Subscribes this device to a push topic. Errors are ignored: the page doesn't depend on it. */
export const followTopic = (topic: string) => {
  if (topic) subscribeToTopic(topic).catch(() => {});
};

/** Subscribes to a topic when its page is opened. */
export function useTopic(topic: string | undefined) {
  useEffect(() => {
    if (topic) followTopic(topic);
  }, [topic]);
}
