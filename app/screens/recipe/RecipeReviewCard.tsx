/*
 * Shows one cooking story as a card with two separate touch areas: the author, who leads to the
 * profile, and the story, which is logged and then opened. The picture is optional and the text
 * takes whatever width is left.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { Post } from '@/models/records';
import { push } from '@/routing/navigate';
import { openProfile } from '@/routing/openProfile';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { parseTexts } from '@/utils/parseTexts';

/** What somebody cooked from the recipe, in short. */
export function RecipeReviewCard({ review }: { review: Post }) {
  // The user object may be absent, hence the optional reads below. The profile is opened by
  // user_id, which belongs to the post itself and so doesn't depend on it.
  const { id, comment, user, user_id } = review;
  // The video's cover wins over the photos. With || an empty cover also falls through to the first
  // photo, and without either the card has no picture.
  const image = review.video_thumbnail || parseTexts(review.photos)?.[0];
  return (
    <View style={styles.card}>
      <Touchable onPress={() => openProfile(user_id)} style={styles.author}>
        <Avatar size={36} source={user?.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {user?.name}
        </Text>
      </Touchable>
      <Touchable
        onPress={() => {
          logAnalytics('vm_review_clicked', { review: id, from: 'Recipe', section: 'Recipe' });
          push('Cooking Story', { id });
        }}
        style={styles.story}
        testID={`recipe_story_${id}`}>
        {image ? (
          <Picture
            source={namedTransformation(image, 'n_image_list_thumbnail').uri}
            style={styles.picture}
          />
        ) : null}
        <Text numberOfLines={3} style={styles.comment}>
          {comment}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The picture's width is relative and its height follows: a story row 300 wide gives a square of
 * 66.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: colors.gray_6,
    borderRadius: 16,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontFamily: fonts.lato.bold, fontSize: 15 },
  story: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: '22%', aspectRatio: 1, borderRadius: 10 },
  comment: { flex: 1, color: colors.gray_4, fontSize: 16, lineHeight: 23 },
});
