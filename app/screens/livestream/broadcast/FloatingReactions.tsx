/*
 * Turns changes of a number into small icons that float up at the side of the video and fade out.
 * A change seen while rendering adds one entry to a list, and each entry is drawn by a component
 * that runs its own animation. A timer in that component, not the end of the animation, asks the
 * list to drop the entry.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { postReactions, type ReactionKind } from '@/components/reactions/reactionKinds';
import { ReactionIcon } from '@/components/reactions/ReactionIcon';
import { useNativeDriver } from '@/platform/animation';
import { colors } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

/** The count doesn't tell which reaction was sent: they take turns. */
const emojiKeys = (['bulb', 'star', 'laugh', 'heart', 'flower'] as const).map(
  (drawing) => postReactions.find((kind) => kind.drawing === drawing) as ReactionKind
);

interface Risen {
  id: number;
  kind: ReactionKind;
  isLeft: boolean;
}

/** Lets a reaction rise above the row below it whenever the count changes. */
export function FloatingReactions({ count }: { count: number }) {
  // Starts as the current count, so reactions from before the mount don't rise.
  const [last, setLast] = useState(count);
  const [risen, setRisen] = useState<Risen[]>([]);
  // `Object.is`, because NaN !== NaN would render this for ever.
  if (!Object.is(count, last)) {
    // Set during rendering, so React renders again at once with both values equal, and the
    // condition ends the loop. A jump from 3 to 8 is one change and raises one reaction.
    setLast(count);
    // A count of 7 gives 7 % 5 = 2, the third drawing, and being odd it rises on the left.
    const kind = emojiKeys[count % emojiKeys.length]; // none for what isn't a number
    // One more than the newest entry, so ids are unique among those on screen. They start at 1
    // again once the list is empty.
    const id = (risen.at(-1)?.id ?? 0) + 1;
    if (kind) setRisen([...risen, { id, kind, isLeft: count % 2 === 1 }]);
  }
  return (
    <View aria-hidden style={styles.column}>
      {risen.map(({ id, ...reaction }) => (
        <FloatingReaction
          {...reaction}
          key={id}
          onGone={() => setRisen((now) => now.filter((one) => one.id !== id))}
        />
      ))}
    </View>
  );
}

/**
 * Both the height of the column and the distance travelled: a circle starts just below the column
 * and stops at its top.
 */
const HEIGHT = windowHeight / 3;
const RISE = 4000; // ms
/**
 * Longer than RISE, so the circle is already transparent when it is removed.
 */
const LIFE = 6000; // also limits it while the app is in the background, where animations don't run
const FADE = 0.17; // of the way

interface FloatingReactionProps extends Omit<Risen, 'id'> {
  onGone: () => void;
}

function FloatingReaction({ kind, isLeft, onGone }: FloatingReactionProps) {
  const [way] = useState(() => new Animated.Value(0));
  // `onGone` is a new function on each render of the parent. As an effect event it needn't be a
  // dependency, so other reactions don't restart the timer.
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    Animated.timing(way, { toValue: 1, duration: RISE, easing, useNativeDriver }).start();
    const timer = setTimeout(() => leave(), LIFE);
    return () => clearTimeout(timer);
  }, [way]);
  // The fade follows the eased way, not the time: 0.17 of the way is reached after about 1.2 of
  // the 4 seconds.
  const opacity = way.interpolate({
    inputRange: [0, FADE, 1 - FADE, 1],
    outputRange: [0, 1, 1, 0],
  });
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] });
  return (
    <Animated.View
      style={[
        styles.circle,
        isLeft ? styles.left : styles.right,
        { opacity, transform: [{ translateY }] },
      ]}>
      <ReactionIcon kind={kind} size={23} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: 0,
    bottom: 70,
    width: 50,
    height: HEIGHT,
    pointerEvents: 'none',
  },
  circle: {
    position: 'absolute',
    top: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  left: { left: 0 },
  right: { right: 0 },
});
