/*
 * Draws the information at the top of a stream for its different stages: preview, practice and
 * live. The type decides the badge's label and colours and whether viewers are counted at all, and
 * the optional props add their parts only when they have a value. It keeps no state, and presses
 * go to the caller's callbacks. The layout gives way in a fixed order on narrow screens: first the
 * host's name is cut, then the number of viewers moves to a second line.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { RefCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { CloseButton } from '@/components/controls/CloseButton';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { badgeStyles } from '@/components/livestreams/LivestreamBadge';
import { liveStreamType, livestreamTypeLabel } from '@/config/constants';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { abbreviateNumber } from '@/utils/numbers';

import { GROUND } from './StreamShade';
import type { NetworkQuality } from './useHostEngine';

interface LiveHeaderProps {
  /**
   * One of the values in `liveStreamType`. It also indexes `livestreamTypeLabel`, so a new type
   * needs a label there. Only `live` gets the red gradient; the others pass the same colour twice,
   * since a gradient takes at least two.
   */
  type: (typeof liveStreamType)[keyof typeof liveStreamType];
  title: string;
  userName: string | undefined;
  userAvatar: string | null | undefined;
  /**
   * Shown in full, unlike the reactions, which are abbreviated. A preview hides it, and practice
   * shows it with a lock.
   */
  viewsCount: number;
  /**
   * The chip appears from 1 upwards, so neither 0 nor a missing count takes up space.
   */
  reactionCount?: number | undefined;
  /**
   * An empty string means that there is nothing to show, and leaves out the icon.
   */
  networkQuality?: NetworkQuality;
  onClose: () => void;
  /**
   * Without it the number is still shown, but can't be pressed.
   */
  onPressViewers?: () => void;
  /**
   * Text ready for display, as is `remainingTime`. Each has its own chip, and an empty string
   * hides it. With both empty the whole line is gone, along with its gap.
   */
  startTime?: string;
  remainingTime?: string;
  /**
   * Called by the chip with `startTime`, so it has no effect without one.
   */
  showScheduleModal?: () => void;
  /**
   * Receives the view around the badge, for instance to measure it. That view is marked
   * `collapsable={false}`, because Android may otherwise drop a view that only does layout, and
   * there would be nothing to measure.
   */
  badgeRef?: RefCallback<View>;
}

/** The header over a stream: host, status, number of viewers, title. */
export function LiveHeader({
  type,
  title,
  userName,
  userAvatar,
  viewsCount,
  reactionCount = 0,
  networkQuality = '',
  onClose,
  onPressViewers,
  startTime = '',
  remainingTime = '',
  showScheduleModal,
  badgeRef,
}: LiveHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.facts}>
          <View style={[styles.free, { minWidth: widthFor(userName) }]}>
            <View style={[styles.ground, styles.host]}>
              <Avatar size={FACE} source={userAvatar} />
              <Text numberOfLines={1} style={styles.name} testID="ls_host_name">
                {userName}
              </Text>
            </View>
          </View>
          <View collapsable={false} ref={badgeRef}>
            <LinearGradient
              colors={
                type === liveStreamType.live ? [colors.red_21, colors.red_17] : [GROUND, GROUND]
              }
              style={badgeStyles.badge}
              testID="ls_badge">
              <Text style={badgeStyles.text}>{t(livestreamTypeLabel[type])}</Text>
            </LinearGradient>
          </View>
          {type !== liveStreamType.preview && (
            <Touchable
              aria-label={`${t('livestream:LIVE_VIEWERS')} (${viewsCount})`}
              disabled={!onPressViewers}
              onPress={onPressViewers}
              style={[styles.pressed, styles.viewers]}
              testID="ls_viewer_count_btn">
              <View style={[styles.ground, styles.chip]}>
                <Icon
                  color={colors.white}
                  name={type === liveStreamType.practice ? 'lock' : 'visibility'}
                  set="material"
                  size={16}
                />
                <Text style={badgeStyles.text} testID="ls_viewer_count">
                  {viewsCount}
                </Text>
              </View>
            </Touchable>
          )}
        </View>
        <CloseButton
          color={colors.white}
          disc={GROUND}
          onPress={onClose}
          size={30}
          style={styles.close}
          testID="ls_close_btn"
        />
      </View>
      <View style={[styles.row, styles.ground, styles.words]}>
        <Text numberOfLines={2} style={styles.title} testID="ls_title">
          {title}
        </Text>
        {networkQuality !== '' && (
          <View style={styles.quality}>
            <Icon color={qualityColors[networkQuality]} name="wifi" set="material" size={20} />
          </View>
        )}
      </View>
      {(startTime !== '' || remainingTime !== '') && (
        <View style={styles.chips}>
          {startTime !== '' && (
            <Touchable
              aria-label={`${t('livestream:SCHEDULE_TITLE')}: ${startTime}`}
              onPress={showScheduleModal}
              style={styles.pressed}
              testID="ls_schedule_btn">
              <View style={[styles.ground, styles.chip]}>
                <Icon color={colors.white} name="event" set="material" size={16} />
                <Text style={styles.chipText}>{startTime}</Text>
              </View>
            </Touchable>
          )}
          {remainingTime !== '' && (
            <View style={[styles.chip, styles.countdown]}>
              <Icon name="info-outline" set="material" size={16} />
              <Text style={textStyles.small}>{remainingTime}</Text>
            </View>
          )}
        </View>
      )}
      {reactionCount > 0 && (
        <View style={[styles.ground, styles.chip]}>
          <Icon color={colors.white} name="favorite" set="material" size={14} />
          <Text style={badgeStyles.text} testID="ls_reaction_count">
            {abbreviateNumber(reactionCount)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The size of the avatar, and the base of `widthFor`. The 16 added there is the gap of 6 and the
 * right padding of 10 in `host`. A name of 3 letters gets 32 + 16 + 27 = 75. From 5 letters on, 9
 * each would exceed 40, so the minimum stays at 88. A missing name gives 48.
 */
const FACE = 32;

/** The minimum width for the host. Short names need less. */
const widthFor = (name = '') => FACE + 16 + Math.min(40, name.length * 9);

/**
 * Must have a colour for each quality but the empty string, which the header checks for before it
 * looks one up.
 */
const qualityColors = {
  Excellent: colors.green_11,
  Poor: colors.yellow_3,
  Bad: colors.red_2,
} as const;

/**
 * `free` has `flex: 1`, so it claims only its minimum width when the line is broken and then grows
 * into what is left. A long name is therefore cut before it pushes the viewers down. `words` and
 * `countdown` come after `ground` or `chip` in their style lists, so their own values win, such as
 * the smaller radius of a card around a title of two lines.
 */
const styles = StyleSheet.create({
  header: { gap: 4, paddingTop: 8, paddingHorizontal: styling.margin },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ground: { borderRadius: radii.round, backgroundColor: GROUND },
  // On narrow phones the number of viewers wraps below a long badge.
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
  },
  free: { flex: 1, minHeight: 40, alignItems: 'flex-start', justifyContent: 'center' },
  host: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%', paddingRight: 10 },
  name: {
    ...textStyles.text,
    flexShrink: 1,
    color: colors.white,
    fontFamily: fonts.lato.bold,
  },
  close: { alignSelf: 'flex-start', marginRight: -2, marginLeft: -4 }, // the disc ends at the margin
  words: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: radii.card,
  },
  quality: { borderRadius: radii.round, backgroundColor: colors.black + hexAlpha[80] }, // for the red one
  title: { ...textStyles.title, flexShrink: 1, color: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  pressed: { justifyContent: 'center' },
  viewers: { marginVertical: -8 }, // only its sign needs space
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  chipText: { ...textStyles.small, color: colors.white },
  countdown: {
    alignSelf: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.yellow_3,
  },
});
