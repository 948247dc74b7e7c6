import { useVideoPlayer, VideoView } from 'expo-video';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface LoopingVideoProps {
  source: string;
  style?: StyleProp<ViewStyle>;
}

/** A film that fills its room and plays on without end, with sound and without controls. What lies below it shows until it has begun. */
export function LoopingVideo({ source, style }: LoopingVideoProps) {
  const [hasBegun, setBegun] = useState(false);
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.play();
  });
  return (
    <VideoView
      contentFit="cover"
      nativeControls={false}
      onFirstFrameRender={() => setBegun(true)}
      player={player}
      style={[style, { opacity: hasBegun ? 1 : 0 }]}
    />
  );
}
