/*
 * Shows a picture, a text and a tip as one pressable card inside a FocusOverlay. Visibility comes
 * from the parent, and a press does no more than dispatch nextTourStep to the store. The card
 * therefore disappears only when the parent passes a different isVisible.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/store';
import { nextTourStep } from '@/store/indicators';
import { colors, coralWords, fonts, textStyles } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

/** The mini tour's card above the form for a cooking story, which waits until it is pressed. */
export function TourModal({ isVisible }: { isVisible: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The whole content is a single Touchable, so the last line looks like a link but has no handler
  // of its own; pressing the picture or the tip has the same effect.
  return (
    <FocusOverlay overlayStyle={styles.card} showOverlay={isVisible}>
      <Touchable
        onPress={() => dispatch(nextTourStep())}
        style={styles.content}
        testID="tour_story_card">
        <View style={styles.row}>
          <Image
            contentFit="contain"
            source={require('@/assets/images/startup/tour_create.webp')}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text style={styles.text}>{t('infobox:INFOBOX_3')}</Text>
            <Text style={styles.tip}>{t('infobox:INFOBOX_TIP')}</Text>
          </View>
        </View>
        <Text style={styles.start}>{t('infobox:INFOBOX_CREATE')}</Text>
      </Touchable>
    </FocusOverlay>
  );
}

/**
 * These styles are computed once, when the module loads, so the card's top doesn't follow later
 * changes of the window. With a windowHeight of 800 it starts at 560.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: windowHeight * 0.7,
    alignSelf: 'center',
    width: '90%',
  },
  content: { padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 90, height: 90 },
  texts: { flex: 1, gap: 4 },
  text: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  tip: { ...textStyles.small, color: colors.gray_2 },
  start: {
    ...textStyles.text,
    color: coralWords,
    fontFamily: fonts.lato.bold,
    textAlign: 'right',
  },
});
