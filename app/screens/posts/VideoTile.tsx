/*
 * Shows a video in a square tile with two controls laid over it: a band along the bottom for the
 * cover and a button at the top right for removal. It holds no state; the parent supplies uri,
 * cover and size and reacts to both callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { TapVideo } from '@/components/video/TapVideo';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha, radii } from '@/theme';

import { TileButton } from './TileButton';

interface VideoTileProps {
  uri: string;
  cover: string | null;
  size: number;
  onEditCover: () => void;
  onRemove: () => void;
}

/**
 * Used twice, as the band's height and as the bottom offset in the touchStyle given to TapVideo.
 * Both have to stay equal, or the two press areas would overlap or leave a gap.
 */
const BAND = 40;

/** The post's video, to look at once more, and its cover. */
export function VideoTile({ uri, cover, size, onEditCover, onRemove }: VideoTileProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.tile, { width: size, height: size }]}>
      <TapVideo cover={cover} touchStyle={styles.middle} uri={uri} />
      <Touchable onPress={onEditCover} style={styles.band}>
        <Text numberOfLines={1} style={styles.label}>
          {t(cover ? 'cookingStory:VIDEO_EDIT_COVER' : 'cookingStory:VIDEO_ADD_COVER')}
        </Text>
      </Touchable>
      <TileButton
        corner="top"
        icon={{ set: 'material', name: 'close' }}
        label={t('submission:DELETE_VIDEO')}
        onPress={onRemove}
      />
    </View>
  );
}

/**
 * The tile's hidden overflow clips the square band to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: radii.card, backgroundColor: colors.gray_16 },
  middle: { bottom: BAND },
  band: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: BAND,
    backgroundColor: colors.black + hexAlpha[60],
  },
  label: { color: colors.white, fontFamily: fonts.lato.bold },
});
