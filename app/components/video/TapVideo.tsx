/*
 * Plays a video under a touch area that fills its parent unless `touchStyle` narrows it. A tap
 * switches between playing and pausing, and the symbol disappears a second after the last tap
 * while the video plays. The cover lies over the video whenever it is paused, before the first
 * play as well as at the end.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { Video, type VideoHandle } from '@/platform/Video';
import { colors, hexAlpha, radii } from '@/theme';

interface TapVideoProps {
  uri: string;
  cover: string | null; // while it doesn't play
  iconSize?: number;
  onReady?: (duration: number) => void; // s
  touchStyle?: StyleProp<ViewStyle>; // where a tap counts, if not everywhere
}

const CONTROLS_TIME = 1000; // ms

/** A preview of a form's video. A tap plays or pauses it. */
export function TapVideo({ uri, cover, iconSize = 40, onReady, touchStyle }: TapVideoProps) {
  const { t } = useTranslation();
  const video = useRef<VideoHandle>(null);
  const [isPlaying, setPlaying] = useState(false);
  const [hasEnded, setEnded] = useState(false);
  // A count instead of a flag, so that each tap starts the waiting time again.
  const [presses, setPresses] = useState(0);
  const [hiddenAfter, setHiddenAfter] = useState(0); // the press whose time is over
  useEffect(() => {
    if (presses === 0) return undefined;
    // Taps 1 and 2 within a second: the first timer is cleared, and the second sets `hiddenAfter`
    // to 2, which equals `presses` and hides the symbol.
    const timer = setTimeout(() => setHiddenAfter(presses), CONTROLS_TIME);
    return () => clearTimeout(timer);
  }, [presses]);
  // A paused video keeps its symbol. While it plays, a new tap makes the two counts differ and
  // shows it at once.
  const showsControls = !isPlaying || hiddenAfter !== presses;

  const press = () => {
    setPresses(presses + 1);
    // A finished video stands at its end, so it goes back to the start before it plays again.
    if (hasEnded) video.current?.seek(0);
    setEnded(false);
    setPlaying(!isPlaying);
  };
  const end = () => {
    // The player has stopped by itself; this brings back the cover and the play symbol, and makes
    // the next tap mean play.
    setPlaying(false);
    setEnded(true);
  };
  return (
    <>
      <Video
        onEnd={end}
        paused={!isPlaying}
        ref={video}
        source={uri}
        style={StyleSheet.absoluteFill}
        {...(onReady && { onReady })}
      />
      {cover && !isPlaying ? (
        <Picture placeholder={null} source={cover} style={StyleSheet.absoluteFill} />
      ) : null}
      <Touchable
        aria-label={t(isPlaying ? 'general:GENERAL_PAUSE' : 'general:GENERAL_PLAY')}
        onPress={press}
        style={[styles.touch, touchStyle]}>
        {showsControls && (
          <Icon
            set="material"
            name={isPlaying ? 'pause-circle-filled' : 'play-circle-filled'}
            color={colors.white}
            size={iconSize}
            style={styles.icon}
          />
        )}
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  touch: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  icon: { borderRadius: radii.round, backgroundColor: colors.black + hexAlpha[45] }, // on white, too
});
