/*
 * Shows one planned stream as a row: cover, title and start time on the left, the options menu on
 * the right. The menu sits beside the pressable part and not inside it, so opening the menu does
 * not also call onPress. Sharing from the menu opens the overlay that the share hook renders at
 * the end of the row.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { RowPlaceholders } from '@/components/states/Placeholders';
import { useNow } from '@/hooks/useNow';
import type { Livestream } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { colors, radii, styling, textStyles } from '@/theme';
import { describeStart, startOf } from '@/utils/livestreamStart';

import { LivestreamOptionsSheet } from './LivestreamOptionsSheet';

/**
 * The row keeps no copy of the stream; cover, title and date are drawn from the record on each
 * render.
 */
interface LiveUpcomingCardProps {
  livestream: Livestream;
  onPress: () => void;
  /**
   * Required here, though optional in the options sheet: without it the sheet would go back after
   * a deletion and so close the screen that holds the row.
   */
  deleteCallback: () => void;
}

/** The row of a planned livestream. */
export function LiveUpcomingCard({ livestream, onPress, deleteCallback }: LiveUpcomingCardProps) {
  const { id, user_id, title, thumbnail, start_date } = livestream;
  // The start is worked out inside a function given to useNow, because its wording depends on the
  // current time as well as on start_date. An empty result drops the whole line, clock icon
  // included.
  const start = useNow(() => describeStart(startOf(start_date)));
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(livestream, 'invitation');
  return (
    <View style={styles.row}>
      <Touchable onPress={onPress} style={styles.card} testID={`ls_upcoming_${id}`}>
        <Picture source={thumbnail} style={styles.picture} />
        <View style={styles.lines}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {start !== '' && (
            <View style={styles.line}>
              <Icon color={colors.gray_11} name="schedule" set="material" size={16} />
              <Text style={styles.date}>{start}</Text>
            </View>
          )}
        </View>
      </Touchable>
      <LivestreamOptionsSheet
        deleteCallback={deleteCallback}
        edge="right"
        icon={{ set: 'material', name: 'more-vert' }}
        id={id}
        isUpcoming
        onShare={() => {
          // The sheet calls this first and then tracks its own scheduled_livestream_share_press,
          // so one press reports two different events.
          logAnalytics('vm_livestream_share');
          onToggleShare();
        }}
        userId={user_id}
      />
      {renderShareOverlay()}
    </View>
  );
}

/**
 * Borrows the row's picture style, so a changed cover size reaches the placeholders too.
 */
export const UpcomingPlaceholders = () => <RowPlaceholders picture={styles.picture} />;

/**
 * The card and its lines both have flex: 1, which leaves the menu its own width and makes long
 * titles wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: styling.margin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingVertical: styling.gap,
  },
  picture: { width: 60, height: 80, borderRadius: radii.card },
  lines: { flex: 1, gap: 6 },
  title: textStyles.reading,
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { ...textStyles.text, flex: 1, color: colors.gray_2 },
});
