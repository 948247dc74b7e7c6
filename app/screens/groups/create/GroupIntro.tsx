/*
 * Presents a sheet from the bottom that explains groups with a short sample conversation, a
 * heading and a text. The parent decides whether it is visible, and the button, the backdrop and
 * the system's request to close all lead to the same `onClose`. The conversation is fixed data
 * with translated texts, so nothing is loaded from a server.
 */
import { ScrollView, StyleSheet, View, type ImageRequireSource } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { colors, fonts, footerBar, radii, styling, textStyles } from '@/theme';
import { windowHeight, windowWidth } from '@/utils/windowSize';

/**
 * The order here is the order of the messages on the screen. Each `require` needs its path as a
 * literal, because Metro resolves images when bundling, so the paths can't be built from the
 * names. `as const` keeps the text keys as literal types rather than plain strings, and `name`
 * doubles as the React key, so it has to be unique.
 */
const talk = [
  {
    face: require('@/assets/images/groups/cook.webp') as ImageRequireSource,
    name: 'createGroup:DUMMY_MEMBER_NAME_1',
    message: 'createGroup:DUMMMY_MEMBER_MESSAGE_1',
  },
  {
    face: require('@/assets/images/groups/emma.webp') as ImageRequireSource,
    name: 'createGroup:DUMMY_MEMBER_NAME_2',
    message: 'createGroup:DUMMMY_MEMBER_MESSAGE_2',
  },
  {
    face: require('@/assets/images/groups/maya.webp') as ImageRequireSource,
    name: 'createGroup:DUMMY_MEMBER_NAME_3',
    message: 'createGroup:DUMMMY_MEMBER_MESSAGE_3',
  },
] as const;

interface GroupIntroProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains groups before the user creates one. */
export function GroupIntro({ isVisible, onClose }: GroupIntroProps) {
  const { t } = useTranslation();
  // Added as padding below the button, so that it stays clear of the system's area at the bottom
  // of the screen.
  const { bottom } = useSafeAreaInsets();
  return (
    <FocusOverlay
      backdropStyle={styles.backdrop}
      onBackdropPress={() => {
        // A tap on the backdrop dismisses the keyboard first if it can. Only when
        // `dismissKeyboard` returns something falsy does the tap close the sheet, so one tap
        // doesn't do both.
        if (!dismissKeyboard()) onClose();
      }}
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={[styles.sheet, { paddingBottom: bottom }]}
      placement="bottom"
      showOverlay={isVisible}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          {talk.map(({ face, name, message }) => (
            <View key={name} style={styles.line}>
              <Picture fades={false} source={face} style={styles.face} />
              <View style={styles.bubble}>
                <Text style={styles.name}>{t(name)}</Text>
                <Text>{t(message)}</Text>
              </View>
            </View>
          ))}
        </View>
        <Text role="heading" style={styles.title}>
          {t('home:CREATE_GROUP_BUTTON')}
        </Text>
        <Text style={styles.text}>{t('createGroup:CREATE_GROUP_INFO')}</Text>
      </ScrollView>
      <Button onPress={onClose} style={styles.button} title={t('createGroup:GET_STARTED')} />
    </FocusOverlay>
  );
}

/**
 * The sheet takes 90% of the window's height, which is 720 of 800 points, whatever its content.
 * `flexGrow` lets the scrolled content fill the space, so a short text is centred, while a longer
 * one, as with large fonts, can scroll. The button lies outside the scroll view and stays visible.
 * In `sheet` the shared `footerBar` is spread first, so the values after it win. The backdrop is
 * transparent, and the shadow sets the sheet apart from the form behind it.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.transparent },
  sheet: {
    ...footerBar,
    height: windowHeight * 0.9,
    borderTopLeftRadius: radii.panel,
    borderTopRightRadius: radii.panel,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.18)',
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: styling.margin,
  },
  card: {
    gap: 10,
    width: windowWidth * 0.7,
    padding: 16,
    borderRadius: radii.panel,
    backgroundColor: colors.red_1,
  },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  face: { width: 36, height: 36, borderRadius: radii.round },
  bubble: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radii.card,
    borderBottomLeftRadius: 2,
    backgroundColor: colors.white,
  },
  name: { fontFamily: fonts.lato.bold },
  title: { ...textStyles.heading, marginTop: 20, textAlign: 'center' },
  text: { ...textStyles.reading, marginTop: 10, color: colors.gray_2, textAlign: 'center' },
  button: { margin: styling.margin },
});
