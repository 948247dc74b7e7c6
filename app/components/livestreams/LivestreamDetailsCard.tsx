/*
 * Shows a recorded livestream as a feed post: a header, the video with a viewer count and a
 * product bag on it, then the caption and the reactions. Sharing can start from the options sheet
 * in the corner or from the actions below, and both take the same path, which logs the press
 * before it toggles the overlay. Likes go straight to the livestream hook, while comments and
 * presses on the title are left to the parent. The list of products keeps its own open state.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { PostActions } from '@/components/feed/PostActions';
import { PostHeader, PostTitle } from '@/components/feed/PostHeader';
import { Media } from '@/components/media/Media';
import { ProductListOverlay } from '@/components/products/ProductListOverlay';
import { ShoppingBag } from '@/components/products/ShoppingBag';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { useLivestreamLike } from '@/hooks/api/livestreams';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { openProfile } from '@/routing/openProfile';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { productsOf } from '@/utils/livestreamProducts';
import { abbreviateNumber } from '@/utils/numbers';

import { LivestreamActionSheet } from './LivestreamActionSheet';
import { useLivestreamShare } from './useLivestreamShare';

interface LivestreamDetailsCardProps {
  stream: Livestream;
  onPress: () => void; // on the title
  onComment: () => void;
}

/** The replay of a livestream at full width, in the feed. */
export function LivestreamDetailsCard({ stream, onPress, onComment }: LivestreamDetailsCardProps) {
  const { t } = useTranslation();
  // Without a recording the whole media block is left out, including the viewer count and the
  // product bag; the header, caption and actions remain.
  const { id, user, title, caption, recorded_file: video } = stream;
  // One flag covers the whole card, so the reactions are marked as busy until the running request
  // ends.
  const { onLikeLivestream, isLoading: isLiking } = useLivestreamLike();
  // The hook hands back the overlay as a render function. It has to be called in the output below,
  // or toggling would show nothing.
  const { renderShareOverlay, onToggleShare } = useLivestreamShare(stream, 'replay');
  // Shared by the corner sheet and the action row, so that a press is tracked once from either
  // place.
  const share = () => {
    mixpanel.track('livestream_replay_share_press', { id });
    onToggleShare();
  };
  // Fields that may be missing get neutral values: no author without a user, 0 for the viewer's
  // own reaction, and an empty list of reactions.
  return (
    <View>
      <PostHeader
        author={
          user && { name: user.name, picture: user.avatar, onPress: () => openProfile(user.id) }
        }
        corner={<LivestreamActionSheet onShare={share} stream={stream} />}>
        {` ${t('feed:FEED_WAS_LIVE')} `}
        <PostTitle onPress={onPress}>{title}</PostTitle>
      </PostHeader>
      {video && (
        <View>
          <Media
            id={id}
            isLivestream
            isRecipe={false}
            video={video}
            videoThumbnail={stream.thumbnail}
          />
          <View style={styles.viewers}>
            <Icon color={colors.white} name="visibility" set="material" size={14} />
            <Text style={styles.count} testID="ls_viewer_count">
              {abbreviateNumber(stream.highest_views)}
            </Text>
          </View>
          <Products stream={stream} />
        </View>
      )}
      <View style={styles.body}>
        {caption ? <CollapsibleText message={caption} /> : null}
        <PostActions
          comments={stream.comments_count}
          id={id}
          isLiking={isLiking}
          liked={stream.is_liked ?? 0}
          likes={stream.likes_count}
          onComment={onComment}
          onLike={(tap) => void onLikeLivestream(tap)}
          onShare={share}
          reactions={stream.live_streaming_likes ?? []}
        />
      </View>
      {renderShareOverlay()}
    </View>
  );
}

/** The bag on the video, and the list that it opens. */
function Products({ stream }: { stream: Livestream }) {
  // Kept here rather than in the card, so opening or closing the list doesn't render the video and
  // the rest of the card again.
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const products = productsOf(stream);
  // Has to stay below the hook: React needs the same hooks on every render, also when the number
  // of products changes to or from zero.
  if (products.length === 0) return null;
  return (
    <>
      <ShoppingBag
        count={products.length}
        isLive={false}
        onPress={() => onToggleVisibility(true)}
        style={styles.bag}
      />
      <ProductListOverlay
        isVisible={isVisible}
        onClose={() => onToggleVisibility(false)}
        onRequestView={({ name, link }) =>
          logAnalytics('vm_live_product_click', { livestreamId: stream.id, name, link })
        }
        value={products}
      />
    </>
  );
}

/**
 * The viewer count lies over the video but takes no touches, so they reach the player beneath it.
 * The bag lies over the video as well and does react to presses.
 */
const styles = StyleSheet.create({
  viewers: {
    position: 'absolute',
    top: 12,
    left: styling.margin,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: radii.round,
    backgroundColor: colors.black + hexAlpha[60],
    pointerEvents: 'none',
  },
  count: { ...textStyles.small, color: colors.white, fontFamily: fonts.lato.bold },
  bag: { position: 'absolute', top: 4, right: 10 },
  body: { gap: styling.gap, paddingHorizontal: styling.margin, paddingTop: 15 },
});
