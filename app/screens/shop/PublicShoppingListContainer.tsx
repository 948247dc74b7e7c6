/*
 * Loads the grocery list of the user named in the route and shows it in category sections, with
 * sharing its link as the one action. The query result is split up: the ingredients become
 * sections, the failure flag raises a message, and the rest goes to `ListState`, which stands in
 * while there are no sections.
 */
import { useEffect } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { BackIcon } from '@/components/header/BackIcon';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ActionSheet } from '@/components/overlay/ActionSheet';
import { ListState } from '@/components/states/ListState';
import { EnvConfig } from '@/config/env';
import { usePublicShoppingList } from '@/hooks/api/groceryList';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { openShareSheet } from '@/platform/systemShare';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { colors } from '@/theme';

import { CategoryItem, CategoryPlaceholders, CategoryTitle } from './CategoryItem';
import { categorizeIngredients } from './sections';

/** Another user's grocery list, read-only. It can be shared. */
export function PublicShoppingListContainer({ route }: ScreenProps<'PublicShoppingList'>) {
  const { t } = useTranslation();
  const { userId } = route.params;
  const { ingredients, hasFailed, ...list } = usePublicShoppingList(userId);
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // The list belongs to someone else, who may change it while this screen is out of sight, so the
  // focus hook gets the refetch.
  useRefocusEffect(list.refetch);
  useEffect(() => logAnalytics('vm_visit_public_grocery'), []);
  // An effect reports the failure when the flag turns true and not with each render: opening the
  // action sheet, for example, renders again without a second message.
  useEffect(() => {
    if (hasFailed) showFailure(t('toast:TOAST_FAILED_SHOPPING_LOAD'));
  }, [hasFailed, t]);

  // The base has to end in a slash, as none is added here: user 42 gives the base followed by
  // `publicshoppinglist/42`.
  const address = `${EnvConfig.SHARE_LINK_URL}publicshoppinglist/${userId}`;
  // No ingredients give no sections at all, and only then does `SectionList` show its empty
  // component; a section without items would leave a bare title instead. A share sheet that
  // rejects is ignored.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isLeft
        isRight
        isUppercase
        renderLeftIcon={() => <BackIcon color={colors.green_3} size={20} />}
        renderRightIcon={() => (
          <IconButton
            color={colors.green_3}
            disabled={list.state === 'loading'}
            edge="right"
            icon={{ set: 'material', name: 'more-horiz' }}
            label={t('general:GENERAL_MORE')}
            onPress={onToggleVisibility}
          />
        )}
        title="Grocery list"
      />
      <SectionList
        ListEmptyComponent={
          <ListState
            empty={{ text: t('recipe:NOTHING_WRITTEN') }}
            list={list}
            loading={<CategoryPlaceholders isReadOnly />}
          />
        }
        contentContainerStyle={styles.list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CategoryItem item={item} />}
        renderSectionHeader={({ section }) => <CategoryTitle {...section} />}
        sections={categorizeIngredients(ingredients)}
        stickySectionHeadersEnabled={false}
      />
      <ActionSheet
        isVisible={isVisible}
        onClose={onToggleVisibility}
        options={[
          { label: 'Share List', onPress: () => void openShareSheet(address).catch(() => {}) },
        ]}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 32 },
});
