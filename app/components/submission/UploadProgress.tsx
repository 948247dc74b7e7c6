/*
 * Draws one upload as a row with a small picture, a label and a thin bar that fills with the
 * percentage. It holds no progress itself and redraws when the caller passes a new number. The
 * same label is shown and read out.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { IMAGES } from '@/config/images';
import { useTranslation } from '@/i18n';
import { colors, fonts, styling } from '@/theme';

interface UploadProgressProps {
  /**
   * Null, undefined and an empty string all fall back to the logo.
   */
  picture: string | null | undefined;
  /**
   * From 0 to 100. It becomes the bar's width as it is, without clamping: 40 gives `40%`.
   */
  progress: number; // percent
}

export function UploadProgress({ picture, progress }: UploadProgressProps) {
  const { t } = useTranslation();
  // The row is as wide as the window, so in a horizontally paging scroller each row fills one
  // page, also after the window changes size.
  const { width } = useWindowDimensions();
  // Trailing dots are cut before three are added, so "Uploading" and "Uploading..." both end up as
  // "Uploading...".
  const label = t('toast:TOAST_UPLOADING').replace(/\.*$/, '...'); // one of the languages has them already
  return (
    <View
      aria-label={label}
      aria-valuenow={progress}
      role="progressbar"
      style={[styles.row, { width }]}>
      <Picture fades={false} source={picture || IMAGES.LOGO.VEMORA.SQUARE} style={styles.picture} />
      <View style={styles.column}>
        <Text style={styles.label}>{label}</Text>
        <View style={styles.bar}>
          <View style={[styles.done, { width: `${progress}%` }]} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    height: 60,
    paddingHorizontal: styling.margin,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.gray_7,
    backgroundColor: colors.white,
  },
  picture: { width: 40, height: 40, borderRadius: 5 },
  column: { flex: 1, gap: 8 },
  label: { fontFamily: fonts.lato.bold },
  bar: { height: 2, backgroundColor: colors.gray_12 },
  done: { height: 2, backgroundColor: colors.red_1 },
});
