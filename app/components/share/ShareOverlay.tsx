/*
 * Puts the ways of sharing into one bottom sheet: chat rooms, installed apps, the system's share
 * sheet, the link, and saving the picture. Its props decide which of these appear, and
 * useMissingApps takes away apps the phone lacks. Presses go to the functions from
 * useShareActions, which gets the same props and also reports when a picture is being prepared.
 * Visibility belongs to the caller, so closing is a request through onClose.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { SavingPanel } from '@/components/overlay/SavingPanel';
import { useTranslation } from '@/i18n';
import type { MessageContent } from '@/models/records';
import { colors, fonts } from '@/theme';

import { RoundButton } from './RoundButton';
import { ShareRooms } from './ShareRooms';
import { ShareRow } from './ShareRow';
import { shareTargets } from './targets';
import { useMissingApps } from './useMissingApps';
import { useShareActions } from './useShareActions';

type ShareContentType = 'recipe' | 'cooking story' | 'challenge' | 'livestream' | 'event' | 'group';

/** What a chat room gets. */
export interface ChatSharePayload {
  /**
   * A tuple of exactly one message, so a share can't be empty or send several.
   */
  contents: [MessageContent];
}

export interface ShareOverlayProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  message: string;
  url?: string | undefined;
  /**
   * Without a picture, or with an empty string, the Instagram button and the save row are left
   * out, as both need an image to work on.
   */
  imageUri?: string | undefined;
  type?: ShareContentType | undefined; // for analytics
  /**
   * Without it the row of chat rooms is not drawn at all.
   */
  chat?: ChatSharePayload | undefined;
  title?: string | undefined;
  isDark?: boolean | undefined;
  /**
   * Left out, it counts as false: the room opens after the share. If true, a toast confirms the
   * share instead.
   */
  staysHere?: boolean; // a room gets its message without opening
}

/** The app's one share sheet: into a chat room, to other apps, or onto this device. */
export function ShareOverlay(props: ShareOverlayProps) {
  const { isVisible, onClose, imageUri, chat, title, isDark = false } = props;
  const { t } = useTranslation();
  const missingApps = useMissingApps();
  // The props are passed on whole, because the actions also need the url, message, type and
  // staysHere, which this component doesn't read itself.
  const { isSaving, shareToRoom, shareToApp, shareElsewhere, copyLink, save } =
    useShareActions(props);
  const color = isDark ? colors.white : colors.black;
  // The list of missing apps starts empty and grows as answers arrive, so a button may disappear
  // shortly after opening. With ['telegram'] missing and no picture, what remains is WhatsApp,
  // Facebook and WhatsApp Business, in the order of shareTargets.
  const targets = shareTargets.filter(
    ({ app }) => !missingApps.includes(app) && (app !== 'instagram' || imageUri)
  );

  // An empty title falls back to the default heading, as || treats it like a missing one. The save
  // row uses a ternary with null because imageUri && would leave an empty string as a child
  // outside a Text, which React Native rejects. The saving panel is a sibling of the scroll view,
  // so it doesn't scroll away with the content.
  return (
    <BottomSheet
      isDark={isDark}
      isVisible={isVisible}
      onClose={onClose}
      onRequestClose={onClose}
      testID="share_modal">
      <ScrollView bounces={false} style={styles.sheet}>
        <View style={styles.header}>
          <Text style={[styles.title, { color }]}>{title || t('share:SHARE_TO_FRIENDS')}</Text>
          <CloseButton
            color={color}
            edge="right"
            onPress={() => onClose(false)}
            testID="share_modal_close_btn"
          />
        </View>
        {chat && <ShareRooms isDark={isDark} onSelect={(roomId) => shareToRoom(roomId, chat)} />}
        <ScrollView
          contentContainerStyle={styles.targets}
          horizontal
          showsHorizontalScrollIndicator={false}>
          {targets.map((target) => (
            <RoundButton
              isDark={isDark}
              key={target.app}
              label={target.label}
              onPress={() => shareToApp(target)}
              testID={target.testID}>
              <View style={[styles.disc, { backgroundColor: target.color }]}>
                <Icon {...target.icon} color={colors.white} size={28} />
              </View>
            </RoundButton>
          ))}
          <RoundButton
            isDark={isDark}
            label={t('share:SHARE_OTHERS')}
            onPress={shareElsewhere}
            testID="share_modal_others_btn">
            <View style={[styles.disc, isDark ? styles.darkOthers : styles.others]}>
              <Icon set="material" name="more-horiz" color={color} size={28} />
            </View>
          </RoundButton>
        </ScrollView>
        <ShareRow
          icon={{ set: 'material', name: 'link' }}
          isDark={isDark}
          label={t('share:SHARE_COPY_LINK')}
          onPress={copyLink}
          testID="share_modal_copy_link_btn"
        />
        {imageUri ? (
          <ShareRow
            icon={{ set: 'material', name: 'file-download' }}
            isDark={isDark}
            label={t('share:SHARE_SAVE')}
            onPress={save}
            testID="share_modal_save_btn"
          />
        ) : null}
      </ScrollView>
      {isSaving && <SavingPanel isDark={isDark} />}
    </BottomSheet>
  );
}

/**
 * The radius of 26 is half of the disc's 52, which makes it a circle of the same size as the room
 * pictures in ShareRooms.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 0, paddingBottom: 12 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 8,
  },
  title: { flex: 1, fontFamily: fonts.lato.bold, fontSize: 18, lineHeight: 24 },
  targets: { paddingHorizontal: 12 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
  },
  others: { backgroundColor: colors.white_8 },
  darkOthers: { backgroundColor: colors.gray_20 },
});
