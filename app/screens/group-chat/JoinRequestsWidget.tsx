/*
 * Draws the strip that leads to a group's pinned messages and its join requests. What is shown
 * depends on the two: nothing without either, a preview of the pin, the pin with a badge beside
 * it, or the requests alone as a line of text. The parent supplies the data and the counts, and a
 * press goes through openGroup to the matching page. The preview is made from the first content of
 * the pinned message.
 */
import { StyleSheet, View } from 'react-native';

import { contentKinds, summarizeContent } from '@/components/chat/contentKinds';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { fill, useTranslation } from '@/i18n';
import type { ChatMessage } from '@/models/records';
import { openGroup } from '@/routing/openGroup';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

interface JoinRequestsWidgetProps {
  groupId: string;
  pinnedMessage: ChatMessage | undefined; // the newest pin
  /**
   * Includes the pin that is shown, so 3 means two more behind it.
   */
  pinnedCount: number;
  requestCount: number; // 0 for anybody but admins
}

/** Below a room's header: the newest pinned message, and the number of requests to join. */
export function JoinRequestsWidget(props: JoinRequestsWidgetProps) {
  const { groupId, pinnedMessage, pinnedCount, requestCount } = props;
  const { t } = useTranslation();
  const openRequests = () => openGroup(groupId, 'requests');
  // After this line a missing pin implies at least one request, which is why the last branch below
  // doesn't check the count again.
  if (!pinnedMessage && requestCount === 0) return null;
  return (
    <View style={styles.strip}>
      {pinnedMessage && (
        <Touchable onPress={() => openGroup(groupId, 'pinned')} style={styles.part}>
          <Pinned count={pinnedCount} message={pinnedMessage} />
        </Touchable>
      )}
      {pinnedMessage && requestCount > 0 && (
        <Touchable
          aria-label={`${requestCount} ${requestText(requestCount)}`}
          onPress={openRequests}
          style={styles.requests}>
          <Waiting />
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{requestCount > MOST ? `${MOST}+` : requestCount}</Text>
          </View>
        </Touchable>
      )}
      {!pinnedMessage && (
        <Touchable onPress={openRequests} style={styles.part}>
          <Waiting />
          <Text numberOfLines={1} style={styles.line}>
            <Text style={styles.count}>{`${requestCount} ${requestText(requestCount)} `}</Text>
            {t('joinGroup:TO_JOIN')}
          </Text>
        </Touchable>
      )}
    </View>
  );

  // A function declaration is hoisted, so the JSX above can call it. A count of 1 fills in nothing
  // and 2 fills in an "s"; it isn't called for 0.
  function requestText(count: number) {
    return t('joinGroup:NEW_REQUEST', { s: count > 1 ? 's' : '' });
  }
}

/**
 * The highest number that the badge writes out: 99 stays 99, and 100 becomes 99+. The button's
 * label and the line of text keep the exact number. The constant may stand below the component
 * because it is read only on rendering, after the module has run.
 */
const MOST = 99;

const Waiting = () => <Icon set="material" name="person-add" color={colors.gray_3} size={24} />;

function Pinned({ count, message }: { count: number; message: ChatMessage }) {
  const { t } = useTranslation();
  // Later contents aren't previewed. The message must have at least one, as its type is read right
  // away.
  const [content] = message.contents;
  // A type that has no entry gets no icon, and its summary stands alone. An image shows its
  // picture in place of the icon.
  const { icon } = contentKinds[content.type] ?? {};
  return (
    <>
      <Icon set="material" name="push-pin" color={colors.red_4} size={20} />
      {content.type === 'image' && <Picture source={content.meta.url} style={styles.picture} />}
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {fill(t('groups:PIN_MESSAGE_COUNT'), { count })}
        </Text>
        <View style={styles.about}>
          {icon && content.type !== 'image' && <Icon {...icon} color={colors.gray_11} size={16} />}
          <Text numberOfLines={1} style={styles.line}>
            {summarizeContent(content, message.sender.displayName, t)}
          </Text>
        </View>
      </View>
    </>
  );
}

/**
 * A 42-point picture with 6 points of padding on both sides makes the strip 54 high, just above
 * its minimum of 52. The badge is positioned absolutely, so it lies over the icon and takes no
 * width from the pin. Its minimum width equals its height, which gives a circle for one digit,
 * while 99+ stretches it into a pill.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    borderBottomWidth: 0.5,
    borderBottomColor: colors.gray_24,
    backgroundColor: colors.white,
  },
  part: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: styling.margin,
    paddingVertical: 6,
  },
  picture: { width: 42, height: 42, borderRadius: 6 },
  words: { flex: 1 },
  title: { ...textStyles.text, fontFamily: fonts.lato.bold },
  about: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  line: { ...textStyles.text, flex: 1, color: colors.gray_2 },
  count: { color: colors.blue_6, fontFamily: fonts.lato.bold },
  requests: {
    justifyContent: 'center',
    minWidth: styling.touch,
    paddingLeft: 12,
    paddingRight: styling.margin,
  },
  badge: {
    position: 'absolute',
    top: 6,
    right: 10,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red_21,
  },
  badgeText: { ...textStyles.small, color: colors.white, fontFamily: fonts.lato.bold },
});
