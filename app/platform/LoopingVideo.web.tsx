import { View } from 'react-native';

import type * as onPhones from './LoopingVideo';

/** Browsers allow sound only once the user has touched the page. */
function start(video: HTMLVideoElement | null) {
  video?.play().catch(() => {
    video.muted = true;
    video.play().catch(() => {}); // it is gone already, or has no film
  });
}

export const LoopingVideo: typeof onPhones.LoopingVideo = ({ source, style }) => (
  <View style={style}>
    <video
      loop
      playsInline
      ref={start}
      src={source}
      style={{ width: '100%', height: '100%', objectFit: 'cover' }}
    />
  </View>
);
