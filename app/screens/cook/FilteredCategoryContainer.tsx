/*
 * Shows all recipes of one fixed category, such as baking or desserts. The route's name selects an
 * entry in `filteredCategories`, and that entry supplies the title, the search, the push topic and
 * the ending of the event names. One component therefore serves several routes.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useSearchRecipes } from '@/hooks/api/recipes';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { colors } from '@/theme';

import { filteredCategories, type FilteredCategory } from './categories';
import { useTopic } from './useTopic';

/** All recipes of one category. */
export function FilteredCategoryContainer({ route }: ScreenProps<FilteredCategory>) {
  const { t } = useTranslation();
  // The route names must equal the keys of the table; the `FilteredCategory` type keeps them in
  // step.
  const category = filteredCategories[route.name];
  const { kind, id, events } = category;
  // Not every entry has a topic: `Dessert` has none, so `undefined` is passed and nothing is
  // subscribed. The hook itself is called either way, as hooks must be.
  useTopic('topic' in category ? category.topic : undefined);
  const list = useSearchRecipes(kind, id);
  // For `Baking` this logs `vm_scroll_baking`.
  const onScroll = useScrollEnd(() => logAnalytics(`vm_scroll_${events}`));
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack isSearch title={t(category.title)} />
      <VerticalScrollList
        empty={{ text: t('profile:PROFILE_NO_RECIPES') }}
        list={list}
        onLoadMore={() => logAnalytics(`vm_load_more_${events}`)}
        onScroll={onScroll}
        pageName="Cook"
        pageSection={route.name}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
