import { ScrollView, StyleSheet } from 'react-native';

import { styling } from '@/theme';

import { Chip } from './Chip';

interface ChipTabsProps<Tab extends { id: string | number }> {
  tabs: readonly Tab[];
  selected: Tab['id'] | undefined;
  onSelect: (tab: Tab) => void;
  count?: number | string | undefined; // results of the selected tab
}

/** Tabs as a row of chips. The row keeps its height while the tabs load. */
export const ChipTabs = <Tab extends { id: string | number; name: string }>({
  tabs,
  selected,
  onSelect,
  count,
}: ChipTabsProps<Tab>) => (
  <ScrollView
    contentContainerStyle={styles.tabs}
    horizontal
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}>
    {tabs.map((tab) => {
      const isSelected = tab.id === selected;
      const name = String(tab.name).toUpperCase(); // the server may call one 2027
      return (
        <Chip
          isSelected={isSelected}
          key={tab.id}
          label={isSelected && count !== undefined ? `${name} (${count})` : name}
          onPress={() => onSelect(tab)}
        />
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, minHeight: styling.touch + 12 },
  tabs: { gap: 8, paddingHorizontal: styling.margin, paddingVertical: 6 },
});
