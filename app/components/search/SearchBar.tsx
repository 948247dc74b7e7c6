import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors } from '@/theme';

/** Looks like a search field and opens the search screen. */
export function SearchBar({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <Touchable onPress={() => go('Search')} style={[styles.bar, containerStyle]}>
      <Icon color={colors.gray_8} name="search" set="material" size={18} />
      <Text numberOfLines={1} style={styles.text}>
        {t('search:SEARCH_VEMORA')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: colors.white_7,
  },
  text: { flexShrink: 1, color: colors.gray_8 },
});
