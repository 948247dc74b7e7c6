/*
 * Fills the Experiences bubble with a small heading, one sentence with bold words and a button
 * that calls `onClose`. It holds no state: whether closing counts as seen is decided by whoever
 * passes the handler.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors, fonts } from '@/theme';

import { ExperiencesIcon } from './tabIcons';

/** What the bubble above the Experiences button says. */
export function ExperienceTooltip({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  // The sentence is put together from translated pieces, with the bold words between them. JSX
  // drops line breaks between elements, so commas and spaces are written out here, and a
  // translator can't change the order of the pieces.
  return (
    <View style={styles.content}>
      <View style={styles.heading}>
        <ExperiencesIcon color={colors.red_12} />
        <Text style={[styles.text, styles.bold]}>{t('tab:TAB_EXPERIENCES')}</Text>
      </View>
      <Text style={styles.text}>
        {t('tab:EXPERIENCES_TOOLTIP_1')} <Text style={styles.bold}>{t('tab:TAB_CHALLENGES')}</Text>
        {', '}
        {t('tab:EXPERIENCES_TOOLTIP_2')}
        <Text style={styles.bold}>{t('tab:EXPERIENCES_TOOLTIP_LIVESTREAM')}</Text>
        {', '}
        {t('tab:EXPERIENCES_TOOLTIP_3')} <Text style={styles.bold}>{t('tab:TAB_EVENTS')}</Text>{' '}
        {t('tab:EXPERIENCES_TOOLTIP_4')}
      </Text>
      <Touchable onPress={onClose} style={styles.close} testID="experience_tooltip_btn">
        <Text style={[styles.text, styles.bold]}>Okay</Text>
      </Touchable>
    </View>
  );
}

/**
 * White text relies on the black bubble that the tab bar sets. `alignSelf` keeps the button as
 * narrow as its word, at the right edge.
 */
const styles = StyleSheet.create({
  content: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { color: colors.white, lineHeight: 20 },
  bold: { fontFamily: fonts.lato.bold },
  close: { alignItems: 'flex-end', alignSelf: 'flex-end', justifyContent: 'flex-end' },
});
