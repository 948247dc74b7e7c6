/*
 * Shows two carousels of people, one with their reactions and one with their posts. Both use the
 * same hook and the same card, which opens the person's profile when pressed.
 */
import { StyleSheet } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { publishersUrl } from '@/config/addresses';
import { useUserCarousel } from '@/hooks/api/carousels';
import type { CarouselUser } from '@/models/records';
import { openProfile } from '@/routing/openProfile';
import { colors, fonts, rowTileWidth, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { inFolder } from '@/utils/webAddress';

import { Carousel } from './Carousel';

/**
 * The second argument of the hook is what sets this request apart from the one for creators. A
 * user with 12 reactions gets "+12 👏".
 */
export const TopCheerleaders = ({ page }: { page: number }) => (
  <Carousel
    records={useUserCarousel(page, 1)}
    renderTile={(user) => <PersonCard count={`+${user.reactions} 👏`} user={user} />}
    title="Top Cheerleaders"
  />
);

export const TopCreators = ({ page }: { page: number }) => (
  <Carousel
    records={useUserCarousel(page, 2)}
    renderTile={(user) => <PersonCard count={`+${user.posts} posts`} user={user} />}
    title="Top Creators"
  />
);

/**
 * Without an avatar the result is null. With a facebook_id the address is used as it is. Otherwise
 * the named transformation is applied, and its `uri` is taken so that this branch gives an address
 * too.
 */
function pictureOf({ avatar, facebook_id }: CarouselUser) {
  if (!avatar) return null;
  const address = inFolder(publishersUrl, avatar);
  return facebook_id ? address : namedTransformation(address, 'n_feed_publisher_avatar').uri;
}

/**
 * The count comes as finished text, so the card doesn't depend on what was counted.
 */
function PersonCard({ user, count }: { user: CarouselUser; count: string }) {
  return (
    <Touchable onPress={() => openProfile(user.id)} style={styles.card}>
      <Avatar source={pictureOf(user)} />
      <Text numberOfLines={1} style={styles.name}>
        {user.name}
      </Text>
      <Text numberOfLines={1} style={styles.count}>
        {count}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, width: rowTileWidth(64) },
  name: { ...textStyles.small, fontFamily: fonts.lato.bold },
  count: { ...textStyles.small, color: colors.gray_2 },
});
