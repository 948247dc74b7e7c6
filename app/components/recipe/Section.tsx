/*
 * Gives the parts of a recipe's page a common frame: a heading row with room for a control, and
 * below it the content or a short message.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

interface SectionProps {
  title: string;
  aside?: ReactNode; // at the right end of the title
  isEmpty?: boolean; // shows a message instead of the content
  children?: ReactNode;
}

/** A part of a recipe's page under its title. */
export function Section({ title, aside, isEmpty = false, children }: SectionProps) {
  const { t } = useTranslation();
  // When isEmpty is set, the message wins even if children are passed. The aside is shown in both
  // cases.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {aside}
      </View>
      {isEmpty ? <Text style={styles.empty}>{t('recipe:NOTHING_WRITTEN')}</Text> : children}
    </View>
  );
}

/**
 * The minimum height makes the heading row equally tall with and without a control in it. A long
 * title shrinks and wraps, which leaves the aside its room.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: styling.margin, paddingTop: 36 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    minHeight: styling.touch,
    marginBottom: 8,
  },
  title: { ...textStyles.heading, flexShrink: 1, color: colors.black_1 },
  empty: { ...textStyles.reading, color: colors.gray_11 },
});
