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

import type { NetworkQuality } from './useHostEngine';

interface LiveHeaderProps {
  type: (typeof liveStreamType)[keyof typeof liveStreamType];
  title: string;
  userName: string | undefined;
  userAvatar: string | null | undefined;
  viewsCount: number;
  reactionCount?: number | undefined;
  networkQuality?: NetworkQuality;
  onClose: (isVisible: true) => void; // a toggle can stand here
  onPressViewers?: () => void;
  startTime?: string;
  remainingTime?: string;
  showScheduleModal?: () => void;
  badgeRef?: RefCallback<View>;
}

/** Who cooks, what, and for how many. */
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
        <Avatar size={32} source={userAvatar} />
        <Text
          numberOfLines={1}
          style={[styles.name, { minWidth: roomFor(userName) }]}
          testID="ls_host_name">
          {userName}
        </Text>
        <View collapsable={false} ref={badgeRef} style={styles.badge}>
          <LinearGradient
            colors={type === liveStreamType.live ? [colors.red_4, colors.red_17] : [DARK, DARK]}
            style={badgeStyles.badge}
            testID="ls_badge">
            <Text numberOfLines={1} style={badgeStyles.text}>
              {t(livestreamTypeLabel[type])}
            </Text>
          </LinearGradient>
        </View>
        {type !== liveStreamType.preview && (
          <Touchable
            aria-label={`${t('livestream:LIVE_VIEWERS')} (${viewsCount})`}
            disabled={!onPressViewers}
            onPress={onPressViewers}
            style={styles.viewers}
            testID="ls_viewer_count_btn">
            <Icon
              color={colors.white}
              name={type === liveStreamType.practice ? 'lock' : 'visibility'}
              set="material"
              size={16}
            />
            <Text style={badgeStyles.text} testID="ls_viewer_count">
              {viewsCount}
            </Text>
          </Touchable>
        )}
        <CloseButton
          color={colors.white}
          edge="right"
          onPress={() => onClose(true)}
          size={30}
          testID="ls_close_btn"
        />
      </View>
      <View style={styles.row}>
        <Text numberOfLines={2} style={styles.title} testID="ls_title">
          {title}
        </Text>
        {networkQuality !== '' && (
          <Icon color={qualityColors[networkQuality]} name="wifi" set="material" size={20} />
        )}
      </View>
      {(startTime !== '' || remainingTime !== '') && (
        <View style={styles.chips}>
          {startTime !== '' && (
            <Touchable
              aria-label={`${t('livestream:SCHEDULE_TITLE')}: ${startTime}`}
              onPress={showScheduleModal}
              style={styles.schedule}
              testID="ls_schedule_btn">
              <View style={styles.chip}>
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
        <View style={styles.chip}>
          <Icon color={colors.white} name="favorite" set="material" size={14} />
          <Text style={badgeStyles.text} testID="ls_reaction_count">
            {abbreviateNumber(reactionCount)}
          </Text>
        </View>
      )}
    </View>
  );
}

const DARK = colors.black + hexAlpha[40];

/** What the badge leaves to the host's name; a short one needs less. */
const roomFor = (name = '') => Math.min(60, name.length * 9);

const qualityColors = {
  Excellent: colors.green_11,
  Poor: colors.yellow_3,
  Bad: colors.red_2,
} as const;

const styles = StyleSheet.create({
  header: { gap: 4, paddingTop: 8, paddingHorizontal: styling.margin },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: {
    ...textStyles.text,
    flex: 1,
    color: colors.white,
    fontFamily: fonts.lato.bold,
  },
  badge: { flexShrink: 1 },
  viewers: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginRight: -8, // the cross beside it has room of its own
    marginLeft: -4,
  },
  title: { ...textStyles.title, flexShrink: 1, color: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  schedule: { justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: radii.round,
    backgroundColor: DARK,
  },
  chipText: { ...textStyles.small, color: colors.white },
  countdown: { alignSelf: 'center', backgroundColor: colors.yellow_3 },
});
