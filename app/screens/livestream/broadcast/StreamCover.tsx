import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import type { Livestream } from '@/models/records';
import { colors } from '@/theme';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';

const { imageRowThumbnail, feedDisplayImage } = namedTransformationOptions;

/**
 * The cover, until the video shows. Lists have shown the small picture, so it is cached and shows
 * at once; the sharp one follows.
 */
export const StreamCover = ({ thumbnail = '' }: Pick<Livestream, 'thumbnail'>) => (
  <>
    <Picture
      fades={false}
      source={namedTransformation(thumbnail, imageRowThumbnail).uri}
      style={StyleSheet.absoluteFill}
    />
    <Picture
      placeholder={null} // otherwise it would cover the small picture if this one fails to load
      source={namedTransformation(thumbnail, feedDisplayImage).uri}
      style={styles.sharp}
    />
  </>
);

const styles = StyleSheet.create({
  sharp: { ...StyleSheet.absoluteFill, backgroundColor: colors.transparent },
});
