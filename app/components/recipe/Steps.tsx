/*
 * Renders a flat list in which titles and steps are mixed: an object is a title, a string is a
 * step. Step numbers are not stored but derived from the position in the list.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, coralWords, fonts, textStyles } from '@/theme';
import type { InstructionRow } from '@/utils/recipeInstructions';

import { Section } from './Section';

/**
 * TypeScript infers a type guard from this expression, and the branches below depend on it to read
 * step.section.
 */
const isTitle = (row: InstructionRow) => typeof row === 'object';

/** The steps of a recipe, counted anew below each title. */
export function Steps({ steps }: { steps: readonly InstructionRow[] }) {
  const { t } = useTranslation();
  // A step's number is its distance from the last title above it. In title, step, step, title,
  // step the last has 4 - 3 = 1. With no title above, findLastIndex gives -1, so the step at index
  // 0 becomes 0 + 1 = 1.
  return (
    <Section isEmpty={steps.length === 0} title={t('recipe:RECIPE_STEPS')}>
      {steps.map((step, index) =>
        isTitle(step) ? (
          <Text key={index} role="heading" style={styles.header}>
            {step.section}
          </Text>
        ) : (
          <View key={index} style={styles.step}>
            <Text style={styles.label}>
              {t('recipeUpload:RECIPE_STEP_TITLE')}{' '}
              {index - steps.slice(0, index).findLastIndex(isTitle)}
            </Text>
            <Text style={styles.text}>{step}</Text>
          </View>
        )
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingTop: 20,
    paddingBottom: 4,
    ...textStyles.title,
  },
  step: {
    gap: 6,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  label: { color: coralWords, fontFamily: fonts.lato.bold },
  text: { color: colors.gray_4, fontSize: 18, lineHeight: 28 },
});
