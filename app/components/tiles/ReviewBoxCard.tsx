/*
 * Shows a post as a bordered box with two separate touch areas: the author's line leads to the
 * profile, and the picture with the comment opens the post. The placeholder is built from the same
 * styles, so that the box keeps its shape when the post arrives.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import type { Person, Post } from '@/models/records';
import { openPost } from '@/routing/openPost';
import { openProfile } from '@/routing/openProfile';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { previewOf } from '@/utils/postPhotos';

interface ReviewBoxCardProps {
  post: Post;
  /**
   * Wins over the post's own user for the face and the name, and turns off the tap on them.
   */
  author?: Person; // set on the author's own profile, where a link to it would be useless
  /**
   * Called before the post opens.
   */
  onOpen?: () => void; // for analytics
}

/** A short version of a post at full width. */
export function ReviewBoxCard({ post, author, onOpen }: ReviewBoxCardProps) {
  const { id, comment, user_id } = post;
  // The empty object at the end lets a post without a user render, with neither name nor face. The
  // tap needs only `user_id` and works regardless.
  const { avatar, name } = author ?? post.user ?? {};
  // A video's thumbnail comes before the photos. If neither gives an address, the comment gets the
  // full width.
  const image = post.video_thumbnail || previewOf(post);
  return (
    <View style={styles.card}>
      <Touchable
        disabled={author !== undefined}
        onPress={() => openProfile(user_id)}
        style={styles.author}>
        <Avatar size={FACE} source={avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      <Touchable
        onPress={() => {
          onOpen?.();
          openPost(post);
        }}
        style={styles.post}
        testID={`review_box_${id}`}>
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

/** Stands for one that is still loading, in a `Skeleton`. */
export const ReviewBoxPlaceholder = () => (
  <View style={styles.card}>
    <View style={[styles.author, styles.pressable]}>
      <PlaceholderMedia style={styles.face} />
      <PlaceholderLine style={styles.line} />
    </View>
    <View style={styles.post}>
      <PlaceholderMedia style={[styles.picture, styles.blank]} />
      <View style={styles.lines}>
        <PlaceholderLine style={[styles.line, styles.long]} />
        <PlaceholderLine style={styles.line} />
      </View>
    </View>
  </View>
);

/**
 * Must stand above the styles, which read it as soon as the module loads. The components above can
 * use it, too, because they run only later.
 */
const FACE = 36;

/**
 * `picture` takes 22% of its row and is square: in a row 300 wide it is 66 by 66. `author`, `post`
 * and `picture` serve both the card and its placeholder, so a change to one of them moves both.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: colors.gray_6,
    borderRadius: radii.panel,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontFamily: fonts.lato.bold },
  post: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: '22%', aspectRatio: 1, borderRadius: radii.card },
  comment: { ...textStyles.reading, flex: 1, color: colors.gray_4 },
  face: { width: FACE, height: FACE, borderRadius: radii.round },
  pressable: { minHeight: styling.touch },
  blank: { height: 'auto' },
  lines: { flex: 1, gap: 10 },
  line: { height: 14 },
  long: { width: '85%' },
});
