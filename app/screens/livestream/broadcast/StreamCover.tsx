import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import type { Livestream } from '@/models/records';
import { colors } from '@/theme';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';

const { imageRowThumbnail, feedDisplayImage } = namedTransformationOptions;

/** Fills the page while there is no film to see: at once with the copy that lists show, then with a sharp one. */
export const StreamCover = ({ thumbnail = '' }: Pick<Livestream, 'thumbnail'>) => (
  <>
    <Picture
      fades={false}
      source={namedTransformation(thumbnail, imageRowThumbnail).uri}
      style={styles.cover}
    />
    <Picture
      placeholder={null} // the copy below it stays in sight where this one is missing
      source={namedTransformation(thumbnail, feedDisplayImage).uri}
      style={styles.cover}
    />
  </>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.transparent },
});
