/*
 * Plays sample videos in a post, with buttons standing in for the feed, and in a bare player. The
 * post is steered from outside through the event bus, whereas the bare player is steered by props
 * and local state. Photos without a video and an address meant to find no video complete the set.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Media } from '@/components/media/Media';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { EnvConfig } from '@/config/env';
import { eventBus } from '@/services/eventBus';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

/**
 * Built once when the module loads and shared by the post and the bare player. The slash is added
 * here, after the bucket address.
 */
const film = `${EnvConfig.S3_BUCKET}/assets/sample.mp4`;

export function Videos() {
  const { picture } = useSamples();
  // Gives the media the full window width. Their wrapper also moves 16 to the left, so that they
  // start outside the indent of the example instead of being narrowed by it.
  const { width } = useWindowDimensions();
  // The event name ends in 13, the same number as the `id` of the first `Media`. Change both
  // together, or the two buttons no longer address that post. The photo example uses 14 and so
  // stays apart.
  const tellPost = (plays: boolean) => eventBus.emit('PLAY_REVIEW_VIDEO_13', plays);
  return (
    <>
      <Example title="A post's video and photos; the feed starts and stops the video">
        <View style={{ width, marginLeft: -16 }}>
          <Media
            id={13}
            isRecipe={false}
            photos={[picture('rendang'), picture('laksa')]}
            video={film}
            videoThumbnail={picture('gado-gado')}
          />
        </View>
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <Button onPress={() => tellPost(true)} style={{ flex: 1 }} title="Comes into view" />
          <Button
            onPress={() => tellPost(false)}
            style={{ flex: 1 }}
            title="Leaves it"
            variant="outline"
          />
        </View>
      </Example>
      <Example title="Photos alone">
        <View style={{ width, marginLeft: -16 }}>
          <Media id={14} isRecipe photos={[picture('gado-gado'), picture('laksa')]} />
        </View>
      </Example>
      <Example title="On its own, without full screen">
        <Player source={film} />
      </Example>
      <Example title="A missing video">
        <Player source={`${EnvConfig.S3_BUCKET}/uploads/missing.mp4`} />
      </Example>
    </>
  );
}

/**
 * Keeps the paused state for one video and passes it down as a prop. The player reports its own
 * plays and pauses back, so the button below shows the right word even if the player's controls
 * were used.
 */
function Player({ source }: { source: string }) {
  const [isPaused, setPaused] = useState(true);
  return (
    <>
      <VideoPlayer
        disableBack
        disableFullscreen
        onPause={() => setPaused(true)}
        onPlay={() => setPaused(false)}
        paused={isPaused}
        source={source}
        style={{ height: 200, borderRadius: 12 }}
      />
      <Button
        onPress={() => setPaused(!isPaused)}
        title={isPaused ? 'Play' : 'Pause'}
        variant="clear"
      />
    </>
  );
}
