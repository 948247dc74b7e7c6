import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';

/** Fills the page while there is no film to see. */
export const StreamCover = ({ thumbnail }: { thumbnail: string }) => (
  <Picture
    source={namedTransformation(thumbnail, namedTransformationOptions.feedDisplayImage).uri}
    style={StyleSheet.absoluteFill}
  />
);
