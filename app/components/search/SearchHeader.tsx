/*
 * Lays out a back icon, a search field and a filter button in one row. Text and filter belong to
 * the page, which gets changes and presses through callbacks and passes the new values down again.
 * The remaining props go through to SearchField and from there to InputField.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import type { InputField } from '@/components/controls/InputField';
import { BackIcon } from '@/components/header/BackIcon';
import type { RecipeSearchFilter } from '@/hooks/api/search';
import { useTranslation } from '@/i18n';
import { colors, styling } from '@/theme';

import { SearchField } from './SearchField';

interface SearchHeaderProps extends Pick<
  ComponentProps<typeof InputField>,
  'autoFocus' | 'ref' | 'testID'
> {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Replaces what BackIcon does on a press; if left out, BackIcon gets no onPress prop at all and
   * keeps its own behaviour.
   */
  onBack?: () => void;
  /**
   * Just its range is read here, to turn the filter icon red while one is set; other filter
   * settings leave the icon black.
   */
  filter: RecipeSearchFilter;
  onPressFilter: () => void;
}

/** The top of a page that searches: what to look for, and the way to narrow it down. */
export function SearchHeader({
  text,
  onChangeText,
  onBack,
  filter,
  onPressFilter,
  ...field
}: SearchHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <BackIcon size={20} {...(onBack && { onPress: onBack })} />
      <SearchField
        {...field}
        containerStyle={styles.field}
        onChangeText={onChangeText}
        placeholder={t('search:SEARCH_PLACEHOLDER')}
        text={text}
      />
      <IconButton
        color={filter.range ? colors.red_4 : colors.black}
        edge="right"
        icon={{ set: 'material', name: 'tune' }}
        label={t('search:SEARCH_SORT_FILTER')}
        onPress={onPressFilter}
      />
    </View>
  );
}

/**
 * The field takes the width that is left between the two icons.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  field: { flex: 1 },
});
