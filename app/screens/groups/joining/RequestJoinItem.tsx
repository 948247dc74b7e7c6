/*
 * Draws one pending request as a row: picture and names lead to the person's profile, and three
 * buttons chat, accept or reject. Accepting runs here, through `acceptRequest`, and hands its
 * result to `onSuccess`. Rejecting just emits an event with the person's id and name, so the form
 * that asks for a reason lives outside the row. That is why the progress of an acceptance is local
 * state while the progress of a rejection comes in as a prop. The placeholders reuse the row's
 * styles, so the layout stays alike when the data arrives.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { IconButton } from '@/components/controls/IconButton';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { whatsappUrl } from '@/config/addresses';
import { acceptRequest } from '@/hooks/api/chat/joining';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';
import type { JoinRequest } from '@/models/records';
import { openUrl } from '@/platform/openUrl';
import { openProfile } from '@/routing/openProfile';
import { submitSentry } from '@/services/crashReports';
import { eventBus, REJECT_JOIN_GROUP_EVENTS } from '@/services/eventBus';
import { colors, radii, styling } from '@/theme';

import { PersonNames } from '../PersonNames';

/**
 * The parent must set `isRejecting` for the person of this row, since the row can't see a
 * rejection that runs elsewhere.
 */
interface RequestJoinItemProps {
  groupId: string;
  request: JoinRequest;
  isRejecting: boolean;
  onSuccess: (isFirst: boolean) => void;
}

/** A request to join, with the buttons to answer it. */
export function RequestJoinItem({
  groupId,
  request,
  isRejecting,
  onSuccess,
}: RequestJoinItemProps) {
  const { t } = useTranslation();
  const { id, displayName, picture, phone } = request;
  // `then` passes the resolved value on as `isFirst`. If the request fails, `onSuccess` is
  // skipped.
  const { action: accept, isLoading: isAccepting } = useUserAction({
    act: () => acceptRequest(groupId, id).then(onSuccess),
    failure: t('general:GENERAL_API_ERROR'),
  });
  // Accepting and rejecting lock each other out: the check is disabled during a rejection, the
  // cross during an acceptance. Without a phone the chat button is disabled too, because
  // `openWhatsapp` takes the phone apart.
  return (
    <View style={styles.row}>
      <Touchable onPress={() => openProfile(Number(id))} style={styles.person}>
        <Avatar size={48} source={picture} />
        <PersonNames lines={2} person={request} />
      </Touchable>
      <View style={styles.answers}>
        <IconButton
          color={colors.white}
          disabled={!phone}
          disc={colors.green_12}
          icon={{ set: 'fontAwesome', name: 'whatsapp' }}
          label="WhatsApp"
          onPress={() => openWhatsapp(phone)}
        />
        <IconButton
          color={colors.red_4}
          disabled={isRejecting}
          disc={colors.white_4}
          icon={{ set: 'material', name: 'check' }}
          isLoading={isAccepting}
          label={t('joinGroup:ACCEPT_REQUEST')}
          onPress={() => void accept({})}
        />
        <IconButton
          color={colors.gray_3}
          disabled={isAccepting}
          disc={colors.gray_12}
          icon={{ set: 'material', name: 'close' }}
          label={t('joinGroup:REJECT_REQUEST')}
          onPress={() =>
            eventBus.emit(
              REJECT_JOIN_GROUP_EVENTS.SHOW_REJECT_JOIN_GROUP_REQUEST_FORM,
              id,
              displayName
            )
          }
        />
      </View>
    </View>
  );
}

/** Stands for the requests while they load. */
export const RequestPlaceholders = () => (
  <Skeleton>
    {[1, 2, 3].map((row) => (
      <View key={row} style={styles.row}>
        <View style={styles.person}>
          <PlaceholderMedia style={styles.face} />
          <View style={styles.names}>
            <PlaceholderLine of="reading" style={styles.name} />
            <PlaceholderLine of="text" style={styles.username} />
          </View>
        </View>
        <View style={styles.answers}>
          {[1, 2, 3].map((button) => (
            <PlaceholderMedia key={button} style={styles.button} />
          ))}
        </View>
      </View>
    ))}
  </Skeleton>
);

/** Opens a chat in the WhatsApp app, or on its web page if the app isn't installed. */
function openWhatsapp({ ext, number }: JoinRequest['phone']) {
  // The two parts are joined without a plus or a space: ext 65 and number 81234567 give
  // `?phone=6581234567`. Both addresses below take the same query.
  const chat = `?phone=${encodeURIComponent(`${ext}${number}`)}`;
  // The order of the two handlers matters. The first turns a failed app link into an attempt with
  // the web page, so the second reports an error just when that attempt fails as well.
  openUrl(`whatsapp://send${chat}`)
    .catch(() => openUrl(whatsappUrl + chat))
    .catch((error: unknown) => submitSentry('@onPressWhatsapp.canOpenURL.openURL.web', error));
}

/**
 * A placeholder button takes 40 + 2 × 2 = 44, so three with two gaps of 2 take 136. With the basis
 * of 160 and the column gap of 8, the loading row needs 304 between its margins before the buttons
 * fit beside the person. `face` has the size given to the avatar, 48.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    paddingVertical: 10,
    marginHorizontal: styling.margin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  person: {
    flexGrow: 1,
    flexBasis: 160, // on narrow screens the buttons wrap below it
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingVertical: 2,
  },
  answers: { flexDirection: 'row', gap: 2, marginLeft: 'auto' },
  face: { width: 48, height: 48, borderRadius: radii.round },
  names: { flex: 1 },
  name: { width: '70%' },
  username: { width: '50%' },
  button: { width: 40, height: 40, margin: 2, borderRadius: radii.round },
});
