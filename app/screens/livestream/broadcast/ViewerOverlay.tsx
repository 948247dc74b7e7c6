/*
 * Puts together what a viewer sees over a live stream or a replay: the header, a tappable middle
 * with a hint, the footer and the product sheet. The chat's visibility and the hint's opacity come
 * from one animation hook, and the bag has its own toggle. Chat, reactions and the share handler
 * aren't used here but travel through `row` to the footer.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ProductListOverlay } from '@/components/products/ProductListOverlay';
import type { LivestreamChat } from '@/hooks/api/livestreamChat';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { dismissKeyboard } from '@/platform/keyboard';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { styling } from '@/theme';
import { productsOf } from '@/utils/livestreamProducts';

import { StreamFooter } from './StreamFooter';
import { StreamHint } from './StreamHint';
import { StreamOverlay } from './StreamOverlay';
import { useLivestreamChatAnimation } from './useLivestreamChatAnimation';

interface ViewerOverlayProps {
  livestream: Livestream;
  chat: LivestreamChat;
  header: ReactNode;
  children?: ReactNode; // below the hint, in the middle
  /**
   * Height of an empty view above the hint. It is a wish and not a fixed size, as it shrinks when
   * the window is low.
   */
  hintAt?: number; // distance from the header
  isReplay?: boolean;
  seekbar?: ReactNode;
  reactions?: number | undefined;
  onPressReaction?: () => void;
  onShare: () => void;
}

/** The controls over a stream and its replay. A tap in the middle hides or shows the chat. */
export function ViewerOverlay({
  livestream,
  header,
  children,
  hintAt = 150,
  isReplay = false,
  seekbar,
  ...row
}: ViewerOverlayProps) {
  const { t } = useTranslation();
  const { id } = livestream;
  const { showChat, setShowChat, chatAnim, fadeInChat } = useLivestreamChatAnimation();
  // Names what the next tap will do, and doubles as the label of the invisible button for screen
  // readers.
  const hint = t(showChat ? 'livestream:CLICK_HIDE_CHAT' : 'livestream:CLICK_SHOW_CHAT');

  // Checked in two places: an empty list keeps the bag from opening, and hides an open one if the
  // products vanish meanwhile.
  const products = productsOf(livestream);
  const bag = useVisibilityToggle();
  // Opening and closing both pass through here, so neither happens without being tracked.
  const showProducts = (isShown: boolean) => {
    mixpanel.track(isShown ? 'open_product_bag' : 'close_product_bag');
    bag.onToggleVisibility(isShown);
  };
  return (
    <StreamOverlay
      footer={
        <>
          <StreamFooter
            {...row}
            isAudience
            isReplay={isReplay}
            livestream={livestream}
            onPressProducts={() => products.length > 0 && showProducts(true)}
            showsChat={showChat}
          />
          {seekbar}
        </>
      }
      header={header}
      shade={isReplay ? '40%' : '30%'}>
      <Pressable
        aria-label={hint}
        onPress={() => {
          // A tap that closes the keyboard does only that; otherwise someone who is done typing
          // would lose the chat as well.
          if (dismissKeyboard()) return;
          logAnalytics('vm_toggle_chat_livestream');
          setShowChat(!showChat);
          fadeInChat();
        }}
        role="button"
        style={StyleSheet.absoluteFill}
        testID="ls_middle_container"
      />
      <View style={styles.middle}>
        <View style={[styles.above, { height: hintAt }]} />
        <StreamHint opacity={chatAnim} style={styles.hint}>
          {hint}
        </StreamHint>
        {children}
      </View>
      <ProductListOverlay
        isVisible={bag.isVisible && products.length > 0}
        onClose={() => showProducts(false)}
        onRequestView={({ name, link }) =>
          logAnalytics('vm_live_product_click', { livestreamId: id, name, link })
        }
        value={products}
      />
    </StreamOverlay>
  );
}

/**
 * `box-none` lets taps between the children fall through to the button behind them. Shrinking is
 * weighted by height, so the space gives way long before the hint: if 50 are lacking, a space of
 * 150 weighs 150 × 100 = 15000 and a hint of 50 weighs 50 × 1, which takes nearly everything from
 * the space.
 */
const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingBottom: styling.gap,
    pointerEvents: 'box-none',
  },
  above: { flexShrink: 100, pointerEvents: 'none' },
  hint: { flexShrink: 1, width: '70%' },
});
