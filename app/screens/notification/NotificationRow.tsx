/*
 * Draws a notification by asking its entry in `kinds` for the picture, text and target, so that
 * the row itself knows no kind by name. A press on the row marks an unread notification as read
 * and then opens the target; for some kinds the picture, or the picture and the name, open a
 * person's profile instead.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { isUnread, markAsRead } from '@/hooks/api/notifications';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { Notification } from '@/models/records';
import { openProfile } from '@/routing/openProfile';
import { colors, radii, styling, textStyles } from '@/theme';
import { formatDate } from '@/utils/dates';

import { Highlight, kinds } from './kinds';

/** One notification, which leads to what it is about. */
export function NotificationRow({ entry }: { entry: Notification }) {
  const { t } = useTranslation();
  const age = useNow(() => formatDate(entry.created_at));
  const kind = kinds[entry.type];
  // Types without an entry in `kinds` get no row. The hooks have to stay above this line, so that
  // their number can't differ between renders.
  if (!kind) return null;

  const { id, clickable_text, liked_user } = entry;
  const hasDot = isUnread(entry);
  const open = kind.target?.(entry);
  const onPress = () => {
    if (hasDot) markAsRead(id);
    open?.();
  };
  // Needs both a kind that allows it and the person; without `liked_user` the picture is plain and
  // the name is no link.
  const openPerson = kind.opensPerson && liked_user ? () => openProfile(liked_user.id) : undefined;

  const picture = kind.picture(entry);
  // Null still gives a frame, because the check is for undefined alone.
  const frame = picture !== undefined && (
    <Picture fades={false} source={picture} style={styles.picture} />
  );
  const about = kind.about?.(entry);
  // An empty or missing `clickable_text` passes through as it is, so the kind's text can leave out
  // the name.
  const name = clickable_text && (
    <Highlight onPress={kind.opensPerson === 'pictureAndName' ? openPerson : undefined}>
      {clickable_text}
    </Highlight>
  );
  const content = (
    <>
      {hasDot && <View style={styles.dot} testID="notification_dot" />}
      {openPerson ? (
        <Touchable aria-hidden onPress={openPerson} role="none" tabIndex={-1}>
          {frame}
        </Touchable>
      ) : (
        frame
      )}
      <View style={styles.column}>
        <Text style={styles.text}>{kind.text(entry, name, t)}</Text>
        <Text style={styles.age}>{age}</Text>
      </View>
      {about && <Picture fades={false} source={about} style={styles.about} />}
    </>
  );
  // Without a target the row can still be pressed while it is unread, just to mark it as read;
  // once read it is a plain view.
  return open || hasDot ? (
    <Touchable onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const PICTURE = 48;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
  },
  dot: {
    position: 'absolute',
    left: 6,
    width: 8,
    height: 8,
    borderRadius: radii.round,
    backgroundColor: colors.green_3,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: radii.round },
  column: { flex: 1, gap: 2 },
  text: textStyles.text,
  age: { ...textStyles.small, color: colors.gray_11 },
  about: { width: PICTURE, height: PICTURE, borderRadius: radii.card },
});
