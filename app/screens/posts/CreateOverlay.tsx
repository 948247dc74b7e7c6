/*
 * Slides the create menu up from the bottom, and leaves its screen once the menu is down again. An
 * entry passes its follow-up to `leave`, which only fills `leaving`; that hides the overlay, the
 * overlay reports through `onGone`, and then the effect goes back and runs the follow-up. A tap on
 * the backdrop, on the sheet's own space or a close request takes the same path with nothing to
 * follow.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Banners } from '@/components/banners/Banners';
import { Text } from '@/components/controls/Text';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { useActiveUsers } from '@/hooks/api/activeUsers';
import { BannerLocation } from '@/hooks/api/banners';
import { useGoBack } from '@/hooks/useGoBack';
import { mixpanel } from '@/services/analytics';
import { colors, hexAlpha, radii, textStyles } from '@/theme';

import { CookingStoryEntry } from './CookingStoryEntry';
import { MenuEntry } from './MenuEntry';

/** The create menu, above whatever screen it was opened from. */
export function CreateOverlay() {
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  // Undefined while the menu stays open. Any object means that it is closing, even the empty one
  // from `close`, which has no `then` to run.
  const [leaving, setLeaving] = useState<{ then?: () => void }>();
  const leave = (then: () => void) => setLeaving({ then });
  const close = () => setLeaving({});

  // Losing focus hides the menu without filling `leaving`, so it comes up again when focus
  // returns.
  const isShown = isFocused && !leaving;
  const [isGone, setGone] = useState(false);
  // A stale true here would make `isDone` true at the next close before the slide has ended.
  if (isShown && isGone) setGone(false); // only hidden, by a screen above
  // Reads the latest `leaving` though the effect depends on `isDone` alone. Going back comes
  // first: a screen opened by the follow-up would otherwise be the one that is left.
  const goOn = useEffectEvent(() => {
    goBack();
    leaving?.then?.();
  });
  // Once the menu has closed, its screen closes, too, or it would catch all taps. If another screen
  // covers it by then, this waits until that one is left.
  const isDone = isFocused && isGone && !isShown;
  useEffect(() => {
    if (isDone) goOn();
  }, [isDone]);

  useEffect(() => mixpanel.track('content_creation_bottom_sheet'), []);
  return (
    <FocusOverlay
      animationType="slide"
      backdropStyle={styles.backdrop}
      onBackdropPress={close}
      onGone={() => setGone(true)}
      onRequestClose={close}
      overlayStyle={styles.sheet}
      placement="bottom"
      showOverlay={isShown}
      testID="create_menu">
      <Pressable
        accessible={false}
        onPress={close}
        style={{ paddingTop: 16, paddingBottom: insets.bottom + 12 }}
        tabIndex={-1}>
        <Banners
          location={BannerLocation.challenges}
          onPressCallback={goBack}
          showsPagination={false}
        />
        <MenuEntry kind="recipe" leave={leave} />
        <CookingStoryEntry leave={leave} />
        <MenuEntry kind="livestream" leave={leave}>
          <ActiveUsers />
        </MenuEntry>
        <MenuEntry kind="question" leave={leave} />
        <MenuEntry kind="recommendation" leave={leave} />
      </Pressable>
    </FocusOverlay>
  );
}

/** Who would watch a livestream. */
function ActiveUsers() {
  const count = useActiveUsers();
  // A count of 0 is taken as not known: the line is laid out, but transparent and hidden from
  // screen readers.
  const isKnown = count > 0;
  return (
    <View aria-hidden={!isKnown} style={[styles.active, !isKnown && styles.space]}>
      <View style={styles.dot} />
      <Text style={styles.count}>{count} users active now</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.black + hexAlpha[50] },
  sheet: {
    borderTopLeftRadius: radii.panel,
    borderTopRightRadius: radii.panel,
    overflow: 'hidden',
  },
  active: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  space: { opacity: 0 }, // keeps its space: on small phones it wraps, and would push the title up
  dot: { width: 6, height: 6, borderRadius: radii.round, backgroundColor: colors.green_7 },
  count: { ...textStyles.small, color: colors.gray_11 },
});
