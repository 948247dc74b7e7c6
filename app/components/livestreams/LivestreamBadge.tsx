/*
 * Works out which of three states a livestream is in and draws the matching coloured label.
 * stateOf turns a record into a key of the looks table, and the badge looks up its text and
 * colours by that key. A stream without a state has no badge, so callers check for undefined
 * before rendering one. The badge's measures are exported for other pills that sit beside it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { colors, fonts, hexAlpha, radii, textStyles } from '@/theme';
import { LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

/**
 * The alpha is appended to the colour as text, so the colour has to stay in hex notation.
 */
const DARK = colors.black + hexAlpha[70];

/**
 * The gradient takes a list of colours, so a flat ground repeats the same one. The const assertion
 * keeps the keys and labels as literal types.
 */
const looks = {
  upcoming: { label: 'livestream:LIVE_UPCOMING', ground: [colors.green_12, colors.green_12] },
  replay: { label: 'livestream:REPLAY', ground: [DARK, DARK] },
  live: { label: 'livestream:LIVE_NOW', ground: [colors.red_21, colors.red_17] },
} as const;
export type LivestreamState = keyof typeof looks;

/** Undefined for a stream that is over and wasn't recorded. */
export function stateOf(stream: Livestream): LivestreamState | undefined {
  // Comes first, so a stream with a recording counts as a replay whatever its status says.
  if (stream.recorded_file) return 'replay';
  if (statusOf(stream) === LivestreamStatus.created) return 'upcoming';
  return statusOf(stream) === LivestreamStatus.live ? 'live' : undefined;
}

/** Tells on a stream's picture whether it is to come, on now, or over. */
export function LivestreamBadge({ state }: { state: LivestreamState }) {
  const { t } = useTranslation();
  const { label, ground } = looks[state];
  return (
    <LinearGradient
      colors={ground}
      style={[badgeStyles.badge, styles.givesWay]}
      testID={`ls_card_badge_${state}`}>
      <Text numberOfLines={1} style={badgeStyles.text}>
        {t(label)}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ givesWay: { flexShrink: 1 } }); // in a very narrow card

/**
 * LivestreamTile gives its top row this height too, so that a wrapped second line is cut off
 * exactly.
 */
export const BADGE_HEIGHT = 22;

export const badgeStyles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: BADGE_HEIGHT,
    paddingHorizontal: 6,
    borderRadius: radii.round,
  },
  text: {
    ...textStyles.small,
    fontFamily: fonts.lato.bold,
    textTransform: 'uppercase',
    color: colors.white,
  },
});
