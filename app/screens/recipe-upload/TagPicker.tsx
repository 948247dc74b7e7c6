/*
 * Shows the tags of six kinds, found by one search text, and writes each tap straight into the
 * form fields it was given. `TagPicker` runs the six lookups, merges their loading and failure
 * states and passes the results to one `Group` for each heading. A `Group` can span several kinds;
 * it enforces their common limit and adds or removes the tapped tag. There is nothing to confirm
 * on leaving: the done button just closes the picker.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { SearchField } from '@/components/search/SearchField';
import { FailedState } from '@/components/states/FailedState';
import { OfflineState } from '@/components/states/OfflineState';
import {
  useCommonIngredientsQuery,
  useCuisinesQuery,
  useEquipmentQuery,
  useFeelingsQuery,
  useMealsQuery,
  useOccasionsQuery,
} from '@/hooks/api/tags';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation, type TextKey } from '@/i18n';
import type { Tag } from '@/models/records';
import { colors, styling, textStyles } from '@/theme';

import { ChosenChips } from './ChosenChips';
import { PickerHeader } from './PickerHeader';
import { chipRow, TagChip } from './TagChip';
import { chosenTags, pictureOf, without, type TagFields, type TagKind } from './tags';

interface TagGroup {
  title: TextKey;
  kinds: TagKind[];
  /**
   * Counted over the kinds together: with 4 for occasions and feelings, 3 of one and 1 of the
   * other fill the group.
   */
  limit: number; // of tags in all of its kinds
  /**
   * Whether a refused tap is explained beside the title.
   */
  saysLimit?: boolean;
}

/**
 * Their order is the order on the screen, and the title serves as React key, so it must be unique.
 */
const groups: TagGroup[] = [
  {
    title: 'recipeUpload:RECIPE_MAIN_INGREDIENTS',
    kinds: ['common_ingredients'],
    limit: 3,
    saysLimit: true,
  },
  { title: 'recipeUpload:RECIPE_MEALS', kinds: ['meals'], limit: 3 },
  { title: 'recipeUpload:RECIPE_CUISINES', kinds: ['cuisines'], limit: 3 },
  { title: 'recipeUpload:RECIPE_APPLIANCES', kinds: ['equipment'], limit: 3 },
  { title: 'recipeUpload:RECIPE_CATEGORY', kinds: ['occasions', 'feelings'], limit: 4 },
];

/**
 * What the search found, by kind; what is chosen is in `TagFields`.
 */
type Choices = Record<TagKind, readonly Tag[]>;

interface TagPickerProps {
  fields: TagFields;
  onClose: CloseOverlay;
  query: string;
  onSearch: (query: string) => void;
}

/** All tags there are, found by one text. A tap counts at once. */
export function TagPicker({ fields, onClose, query, onSearch }: TagPickerProps) {
  const { t } = useTranslation();
  const { isConnected } = useNetInfo();
  const common = useCommonIngredientsQuery(query);
  const meals = useMealsQuery(query);
  const cuisines = useCuisinesQuery(query);
  const equipment = useEquipmentQuery(query);
  const occasions = useOccasionsQuery(query);
  const feelings = useFeelingsQuery(query);
  // The names on the left must be those of the form fields, as `Group` uses one kind to look in
  // both.
  const choices: Choices = {
    common_ingredients: common.commonIngredients,
    meals: meals.meals,
    cuisines: cuisines.cuisines,
    equipment: equipment.equipment,
    occasions: occasions.occasions,
    feelings: feelings.feelings,
  };
  // The messages at the end of the page all depend on this: as soon as one kind has a tag, the
  // groups are shown without them, even if other lookups are loading or have failed.
  const isEmpty = Object.values(choices).every((tags) => tags.length === 0);
  const lookups = [common, meals, cuisines, equipment, occasions, feelings];
  const isLoading = lookups.some((lookup) => lookup.isLoading);
  // A lookup without `retry` adds nothing to the list. If two of the six have one, the list holds
  // two functions, and the retry button runs those and leaves the other four alone.
  const failed = lookups.flatMap(({ retry }) => retry ?? []);
  // The 2 in `stickyHeaderIndices` is the third child of the scroll view, the chosen tags, which
  // stay at the top while the groups scroll. It has to change if a child is put before them.
  // `keyboardShouldPersistTaps` lets a tap on a chip count while the keyboard is open, instead of
  // just closing it.
  return (
    <>
      <PickerHeader
        onBack={onClose}
        onDone={() => onClose(false)}
        title={t('recipeUpload:ADD_TAGS')}
      />
      <ScrollView
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        stickyHeaderIndices={[2]}>
        <Text style={styles.hint}>{t('recipeUpload:RECIPE_CATEGORY_DESCRIPTION')}</Text>
        <SearchField
          onChangeText={onSearch}
          placeholder={t('recipeUpload:RECIPE_CATEGORY_PLACEHOLDER')}
          text={query}
        />
        <View style={styles.chosen}>
          <ChosenChips rows={chosenTags(fields)} />
        </View>
        {groups.map((group) => (
          <Group choices={choices} fields={fields} group={group} key={group.title} />
        ))}
        {isEmpty && isLoading && <ActivityIndicator color={colors.red_1} size="large" />}
        {isEmpty && !isLoading && isConnected && failed.length === 0 && (
          <Text style={styles.hint}>{t('search:SEARCH_EMPTY')}</Text>
        )}
        {isEmpty && !isLoading && isConnected && failed.length > 0 && (
          <FailedState onRetry={() => failed.forEach((retry) => void retry())} />
        )}
        {isEmpty && !isConnected && <OfflineState />}
      </ScrollView>
    </>
  );
}

interface GroupProps {
  group: TagGroup;
  choices: Choices;
  fields: TagFields;
}

const FEW = 6; // that need no space of their own

function Group({ group: { title, kinds, limit, saysLimit }, choices, fields }: GroupProps) {
  const { t } = useTranslation();
  const [isOverLimit, setOverLimit] = useState(false);
  const { isVisible: isExpanded, onToggleVisibility: toggleExpanded } = useVisibilityToggle();
  // Each tag keeps its kind, as the kind decides which field a tap changes. It is part of the
  // chip's key as well, since tags of two kinds could have the same id.
  const tags = kinds.flatMap((kind) => choices[kind].map((tag) => ({ kind, tag })));
  // Stays below the hooks, so that their number is the same with and without tags. A group that
  // the search empties remains mounted and keeps its expanded state.
  if (tags.length === 0) return null;

  // Compares ids, as the found record and the one in the form need not be the same object.
  const isChosen = (kind: TagKind, { id }: Tag) => fields[kind].value.some((tag) => tag.id === id);
  const press = (kind: TagKind, tag: Tag) => {
    const { value, change } = fields[kind];
    // Counts what is in the form, so chosen tags that the current search does not show use up the
    // limit too.
    const count = kinds.reduce((sum, each) => sum + fields[each].value.length, 0);
    // A chosen tag can be tapped in a full group, because that removes it. With 3 of 3 meals
    // chosen, a fourth is refused, while a tap on one of the three leaves 2.
    const isFull = !isChosen(kind, tag) && count >= limit;
    // Set on each tap, so the next one that is accepted also clears the message.
    setOverLimit(isFull);
    if (!isFull) change(isChosen(kind, tag) ? without(value, tag.id) : [...value, tag]);
  };
  // Groups of several kinds start folded to a fixed height; the button to expand them needs more
  // than `FEW` tags, so it comes with the seventh.
  const isFoldable = kinds.length > 1;
  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" style={textStyles.title}>
          {t(title)}
        </Text>
        {saysLimit && (
          <Text aria-live="polite" style={styles.limit}>
            {isOverLimit && `${t('recipeUpload:RECIPE_LIMIT_CUISINES')} ${limit}`}
          </Text>
        )}
      </View>
      <View style={[chipRow, isFoldable && !isExpanded && styles.folded]}>
        {tags.map(({ kind, tag }) => (
          <TagChip
            key={`${kind} ${tag.id}`}
            label={tag.name}
            onPress={() => press(kind, tag)}
            picture={pictureOf(kind, tag)}
            state={isChosen(kind, tag) ? 'selected choice' : 'choice'}
          />
        ))}
      </View>
      {isFoldable && tags.length > FEW && (
        <Button
          onPress={toggleExpanded}
          style={styles.fold}
          title={t(isExpanded ? 'recipeUpload:RECIPE_MINIMIZE' : 'recipeUpload:RECIPE_EXPAND')}
          variant="link"
        />
      )}
    </View>
  );
}

/**
 * `chosen` cancels the page's padding so that its strip reaches both edges. `folded` needs
 * `overflow: 'hidden'` beside its height, or the chips below the fold would still be drawn over
 * what follows.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: styling.margin },
  chosen: { marginHorizontal: -styling.margin },
  hint: { ...textStyles.text, color: colors.gray_2 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 2 * textStyles.small.lineHeight, // a message of two lines moves nothing
  },
  limit: { ...textStyles.small, flex: 1, color: colors.red_17, textAlign: 'right' },
  folded: { maxHeight: 90, overflow: 'hidden' },
  fold: { alignSelf: 'flex-end' },
});
