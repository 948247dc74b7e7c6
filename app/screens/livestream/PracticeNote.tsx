/*
 * Shows a lock with a bold line and a grey explanation below it. It takes no props and checks
 * nothing, so whoever renders it decides whether the livestream is private.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, fonts, textStyles } from '@/theme';

/** Tells the host that a livestream is private. */
export function PracticeNote() {
  const { t } = useTranslation();
  return (
    <View>
      <View style={styles.line}>
        <Icon name="lock" set="material" size={16} />
        <Text style={styles.practice}>{t('livestream:AUDIENCE_PRIVATE')}</Text>
      </View>
      <Text style={styles.info}>{t('livestream:AUDIENCE_PRIVATE_INFO')}</Text>
    </View>
  );
}

/**
 * The overrides follow the spread text style, since the later key wins.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  practice: { ...textStyles.text, fontFamily: fonts.lato.bold },
  info: { ...textStyles.text, color: colors.gray_2 },
});
