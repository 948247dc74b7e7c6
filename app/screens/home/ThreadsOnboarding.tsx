/*
 * Shows the card of the next onboarding step, unless a step was already finished today. The count
 * of finished steps in the store picks the card, and an asynchronous look at the stored day then
 * lets it appear. Following the link and closing the card both finish the step, which hides the
 * card at once and saves the day and the new count. When the count changes, the check runs again,
 * and the day just stored holds the next card back until tomorrow.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { type TextKey, useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors, fonts, styling, textStyles } from '@/theme';

import { finishStep, isStepDue, useOnboardingDay } from './onboardingDays';

interface Step {
  picture: ImageRequireSource;
  title: TextKey;
  text: TextKey;
  link: TextKey;
  /**
   * A function rather than a route name, so that go runs on the press and not when the table is
   * built.
   */
  open: () => void;
}

/** By the number of finished steps. After two comes the tooltip of the home header. */
const steps: Readonly<Record<number, Step>> = {
  0: {
    picture: require('@/assets/images/onboarding/friends.webp'),
    title: 'home:DAY_1_TITLE',
    text: 'home:DAY_1_TEXT',
    link: 'home:DAY_1_BUTTON',
    open: () => go('Joinnable GC Rooms'),
  },
  1: {
    picture: require('@/assets/images/onboarding/voice.webp'),
    title: 'home:DAY_2_TITLE',
    text: 'home:DAY_2_TEXT',
    link: 'home:DAY_2_BUTTON',
    open: () => go('Joinnable GC Rooms'),
  },
  3: {
    picture: require('@/assets/images/onboarding/challenges.webp'),
    title: 'home:DAY_4_TITLE',
    text: 'home:DAY_4_TEXT',
    link: 'home:DAY_4_BUTTON',
    open: () => go('Experiences Challenges'),
  },
  4: {
    picture: require('@/assets/images/onboarding/recipes.webp'),
    title: 'home:DAY_5_TITLE',
    text: 'home:DAY_5_TEXT',
    link: 'home:DAY_5_BUTTON',
    open: () => go('Feed Recipes'),
  },
};

/** Shows a new user one feature a day. */
export function ThreadsOnboarding() {
  const { t } = useTranslation();
  const day = useOnboardingDay();
  const [dueDay, setDueDay] = useState<number>(); // the day whose step may show now
  useEffect(() => {
    // When no step is due, dueDay keeps its old value, which the comparison below then rejects.
    void isStepDue().then((isDue) => isDue && setDueDay(day));
  }, [day]);

  const step = steps[day];
  // Comparing day numbers, not a plain flag, keeps the answer for step 0 from showing step 1
  // before its own check has come in. Counts without an entry, such as 2 or 5, render nothing.
  if (dueDay !== day || !step) return null;
  const finish = () => {
    // Hides the card without waiting for storage or the server.
    setDueDay(undefined);
    // Saves the count, not the index of the step: finishing the card at 0 stores 1.
    void finishStep(day + 1);
  };
  return (
    <View style={styles.card}>
      <Picture fit="contain" source={step.picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{t(step.title)}</Text>
        <Text style={styles.text}>{t(step.text)}</Text>
        <Touchable
          onPress={() => {
            // Leaving by the link counts as finishing too, so the card is not there when the user
            // comes back.
            finish();
            step.open();
          }}
          style={styles.link}>
          <Text style={styles.linkText}>{t(step.link)}</Text>
        </Touchable>
      </View>
      <CloseButton color={colors.white} onPress={finish} size={20} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 12,
    marginBottom: 6,
    marginHorizontal: styling.margin,
    paddingLeft: 14,
    paddingTop: 14,
    borderRadius: 12,
    backgroundColor: colors.black_3,
  },
  picture: { width: 64, height: 64, marginBottom: 14, backgroundColor: colors.transparent },
  texts: { flex: 1, paddingRight: styling.touch },
  title: { ...textStyles.reading, fontFamily: fonts.lato.bold, color: colors.white },
  text: { ...textStyles.text, color: colors.white },
  link: { alignSelf: 'flex-start', justifyContent: 'center' },
  linkText: { ...textStyles.text, fontFamily: fonts.lato.bold, color: colors.red_3 },
  close: { position: 'absolute', top: 0, right: 0 },
});
