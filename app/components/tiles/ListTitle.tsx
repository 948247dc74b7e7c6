import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

interface ListTitleProps {
  title: string;
  subtitle?: string | undefined;
  onPressSeeAll?: (() => void) | undefined;
  aside?: ReactNode; // in place of "See All"
}

/** The title of a row of tiles. */
export function ListTitle({ title, subtitle, onPressSeeAll, aside }: ListTitleProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.heading}>
      <View style={styles.line}>
        <Text
          numberOfLines={2}
          role="heading"
          style={[styles.title, subtitle ? styles.withSubtitle : null]}>
          {title}
        </Text>
        {aside ??
          (onPressSeeAll && (
            <Button onPress={onPressSeeAll} title={t('general:GENERAL_SEE_ALL')} variant="link" />
          ))}
      </View>
      {subtitle ? (
        <Text numberOfLines={2} style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 6, paddingHorizontal: styling.margin },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: styling.touch },
  title: { ...textStyles.title, flex: 1, color: colors.black_1 },
  withSubtitle: { marginVertical: 8 }, // or it would cover the second line of a long title
  // Below the button, not beside it: "See All" comes later, and would wrap the text anew.
  subtitle: { ...textStyles.text, marginTop: -8, color: colors.gray_2, pointerEvents: 'none' },
});
