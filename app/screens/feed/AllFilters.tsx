/*
 * Lays a panel with all filters over the page, as chips that wrap onto several lines. It keeps no
 * state: the parent decides when it is mounted, which filter is selected and what a choice does.
 * It can be closed with the arrow, by choosing a filter or by a tap on the dimmed area below.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Chip } from '@/components/controls/Chip';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import type { FeedFilter } from '@/hooks/api/feed';
import { useTranslation } from '@/i18n';
import { colors, hexAlpha, styling, textStyles } from '@/theme';

interface AllFiltersProps {
  filters: readonly FeedFilter[];
  /**
   * Undefined while the parent has no filters; then no chip is marked.
   */
  selected: number | undefined;
  onSelect: (key: number) => void;
  onClose: () => void;
}

/** Every filter at once, over the page. */
export function AllFilters({ filters, selected, onSelect, onClose }: AllFiltersProps) {
  const { t, translate } = useTranslation();
  // Fills the nearest positioned parent, so it must be rendered after the content that it should
  // cover. The dimmed area is kept from screen readers and the keyboard, since the arrow button
  // does the same and has a label.
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={styles.panel}>
        <View style={styles.header}>
          <Text role="heading" style={textStyles.title}>
            CATEGORIES
          </Text>
          <IconButton
            edge="right"
            icon={{ set: 'material', name: 'keyboard-arrow-up' }}
            label={t('general:GENERAL_CLOSE')}
            onPress={onClose}
          />
        </View>
        <ScrollView bounces={false} contentContainerStyle={styles.chips}>
          {filters.map(({ key, name }) => (
            <Chip
              isSelected={key === selected}
              key={key}
              label={translate(name).toUpperCase()}
              onPress={() => {
                // Closing and selecting are separate calls to the parent, so a choice needs both;
                // without this one, the panel would stay over the newly filtered recipes.
                onClose();
                onSelect(key);
              }}
            />
          ))}
        </ScrollView>
      </View>
      <Pressable aria-hidden onPress={onClose} style={styles.backdrop} tabIndex={-1} />
    </View>
  );
}

/**
 * The height limit leaves at least a fifth of the page for the dimmed area, so there is always
 * room to tap outside. Longer lists of filters scroll within the panel.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: '80%', paddingBottom: 12, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styling.margin,
    paddingVertical: 4,
  },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 8,
    paddingHorizontal: styling.margin,
  },
  backdrop: { flex: 1, backgroundColor: colors.black + hexAlpha[50] },
});
