/*
 * Serves several screens that list recipes by category; the name of the route selects the settings
 * of each. The page loads the categories, and each row then loads its own recipes by the kind and
 * id of its category. While there are no categories a list state stands in for the rows, and
 * another one in the footer deals with failed sections.
 */
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ListState } from '@/components/states/ListState';
import { HorizontalList } from '@/components/tiles/HorizontalList';
import { logoUrl } from '@/config/addresses';
import { useCategories, useFailedSections, type Category } from '@/hooks/api/cook';
import { useGetAllRecipes } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { colors } from '@/theme';

import { listedCategory, type ListedCategory } from './categories';
import { followTopic, useTopic } from './useTopic';

/** A few recipes of every meal, cuisine, diet … */
export function CategoryListContainer({ route }: ScreenProps<ListedCategory>) {
  const { t } = useTranslation();
  const { title, topic, list: name } = listedCategory(route.name);
  useTopic(topic);
  const list = useCategories(name);
  const failed = useFailedSections('category');
  // The key joins type and id, so equal ids of different types do not clash; id 7 without a type
  // gives '-7'. Four placeholder rows match the four rows rendered at first.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack isSearch title={t(title)} />
      <FlatList
        ListEmptyComponent={
          <ListState
            empty={{ text: t('search:SEARCH_EMPTY') }}
            list={list}
            loading={[1, 2, 3, 4].map((row) => (
              <HorizontalList data={[]} isLoading key={row} pageName="" title="" />
            ))}
          />
        }
        ListFooterComponent={<ListState empty={{ text: '' }} list={failed} />}
        contentContainerStyle={styles.list}
        data={list.data}
        initialNumToRender={4}
        keyExtractor={({ type = '', id }) => `${type}-${id}`}
        renderItem={({ item }) => <CategoryRow category={item} page={route.name} />}
      />
    </SafeAreaView>
  );
}

const FULL_ROW = 8; // there may be more

function CategoryRow({ category, page }: { category: Category; page: ListedCategory }) {
  const { id, name, image, description } = category;
  // The default of seeAllName reads pageName, so pageName has to be destructured before it.
  const {
    kindOf,
    pageName,
    seeAllName = pageName,
    hasTopics,
    pictureOf,
    scrollEvent,
  } = listedCategory(page);
  const kind = kindOf(category);
  const title = name || 'Diet';
  const { data, isLoading } = useGetAllRecipes(kind, id);
  const openAll = () => {
    // Keeps only ASCII letters and digits of the title: 'Gluten-Free' becomes 'GlutenFree'.
    if (hasTopics) followTopic(title.replace(/[^A-Za-z0-9]/g, ''));
    logAnalytics('vm_clicked_see_all', { page_name: seeAllName, page_section: title });
    // Passes on the same kind and id that this row was loaded with, so the next page filters
    // alike. The logo fills in when the category has no image or the screen's settings have no
    // pictureOf.
    push('RecipeSeeMore', {
      title,
      pageName,
      pageSection: title,
      pageImage: image && pictureOf ? pictureOf(image) : `${logoUrl}Vemora_logo2.png`,
      filterKey: kind,
      filterValue: id,
    });
  };
  // The link to all appears from 8 recipes on; with 7 the row is taken to be complete.
  return (
    <HorizontalList
      data={data}
      isLoading={isLoading}
      onPressSeeAll={data.length >= FULL_ROW ? openAll : undefined}
      onScrollBeginDrag={() => logAnalytics(scrollEvent, { id, name: title })}
      pageName={pageName}
      subtitle={description}
      title={title}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 20 },
});
