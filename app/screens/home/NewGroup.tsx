/*
 * Offers two choices in a bottom sheet, creating a group or joining one. It keeps no state: the
 * parent controls the visibility and receives the choice through callbacks.
 */
import { StyleSheet, type ImageRequireSource } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import { colors, radii, styling, textStyles } from '@/theme';

/**
 * A choice calls `onCreate` or `onJoin` and nothing else, so a parent that wants the sheet gone
 * afterwards has to hide it in those callbacks.
 */
interface NewGroupProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  onCreate: () => void;
  onJoin: () => void;
}

/** Asks whether to create a group or to join one. */
export function NewGroup({ isVisible, onClose, onCreate, onJoin }: NewGroupProps) {
  const { t } = useTranslation();
  // Both ways of closing the sheet lead to the same `onClose`.
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onRequestClose={onClose}>
      <Text role="heading" style={styles.title}>
        {t('home:CREATE_MODAL_TITLE')}
      </Text>
      <Text style={styles.text}>{t('home:CREATE_MODAL_INFO')}</Text>
      <Entry
        onPress={onCreate}
        picture={require('@/assets/images/onboarding/create_group.webp')}
        title={t('home:CREATE_GROUP_BUTTON')}
      />
      <Entry
        onPress={onJoin}
        picture={require('@/assets/images/onboarding/join_group.webp')}
        title={t('home:JOIN_GROUP_BUTTON')}
      />
    </BottomSheet>
  );
}

interface EntryProps {
  /**
   * The type of a `require` call on an image. The paths have to be literals, because the bundler
   * resolves them at build time.
   */
  picture: ImageRequireSource;
  title: string;
  onPress: () => void;
}

/**
 * A bordered card with picture, title and chevron. `entryTitle` takes up the free width, which
 * keeps the chevron at the right edge whatever the length of the translation.
 */
const Entry = ({ picture, title, onPress }: EntryProps) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <Picture fades={false} fit="contain" source={picture} style={styles.picture} />
    <Text style={styles.entryTitle}>{title}</Text>
    <Icon color={colors.gray_11} name="chevron-right" set="material" size={24} />
  </Touchable>
);

/**
 * `picture` has a transparent background so that the card shows through around the image.
 */
const styles = StyleSheet.create({
  title: { ...textStyles.title, marginTop: 24, textAlign: 'center' },
  text: {
    ...textStyles.text,
    marginTop: 6,
    marginBottom: 14,
    marginHorizontal: styling.margin,
    textAlign: 'center',
    color: colors.gray_11,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: styling.margin,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.gray_25,
    borderRadius: radii.card,
  },
  picture: { width: 40, height: 40, backgroundColor: colors.transparent },
  entryTitle: { ...textStyles.reading, flex: 1 },
});
