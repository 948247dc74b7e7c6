import { useRef, useState } from 'react';

import { useReconnectEffect } from '@/hooks/useReconnectEffect';
import type { VideoHandle } from '@/platform/Video';

/**
 * The state of a video for the controls around it. `film` belongs on its `Video`, and `attempt` is
 * its key.
 */
export function useFilm() {
  const video = useRef<VideoHandle>(null);
  const [duration, setDuration] = useState<number>(); // known once the film can be seen
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const retry = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };
  useReconnectEffect(hasFailed, retry);
  return {
    film: { ref: video, onReady: setDuration, onError: () => setFailed(true) },
    attempt,
    duration,
    hasFailed,
    retry,
    seek: (time: number) => video.current?.seek(time),
  };
}
