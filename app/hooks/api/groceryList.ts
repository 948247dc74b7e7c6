/** The grocery list, and My List: the recipes that most of its items came with. */
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import {
  addOneShoppingItem,
  deleteOneRecipe,
  getAllShoppingItem,
  getMyList,
  getOneShoppingList,
  markAsBought,
  showRecent,
} from '@/api/groceryList';
import { getShoppableRecipes } from '@/api/recipes';
import { getIngredientsByQuery } from '@/api/tags';
import { useTranslation } from '@/i18n';
import type { Ingredient, MyListEntry, ShopCategory, ShoppingItem } from '@/models/records';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { retryUntilGone } from '@/services/retryUntilGone';

import { useDiet } from '../useIsVegetarian';
import { useUserAction } from '../useUserAction';
import { entriesOf } from './cache/entriesOf';
import { optimisticUpdate } from './cache/optimisticUpdates';
import { pageOf, usePagedList, wholeList } from './cache/pagedList';
import { addRecord, patchEntries, patchRecords, withFields } from './cache/patchCache';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { changeItem, isBeingDeleted } from './groceryChanges';
import { ownProfile } from './ownProfile';
import { createOnce } from './publishing/createOnce';

/** An item whose ingredient still exists. */
export type Grocery = ShoppingItem & { ingredient: Ingredient };

const hasIngredient = (item: ShoppingItem): item is Grocery => Boolean(item.ingredient);

/** The server may still list a recipe that its cook has deleted. */
const hasRecipe = ({ recipe }: MyListEntry) => Boolean(recipe);

const groceries = {
  queryKey: [queryKeys.shopIngredients],
  queryFn: async () => entriesOf(await getAllShoppingItem()).filter(hasIngredient),
};
const myList = {
  queryKey: [queryKeys.shopMyList],
  queryFn: async () => entriesOf(await getMyList()).filter(hasRecipe),
};

/**
 * Refetches both lists, also while no screen shows them: later, in the shop, there may be no
 * connection.
 */
export function refreshGroceryList() {
  const refresh = async (list: typeof groceries | typeof myList) => {
    await queryClient.cancelQueries({ queryKey: list.queryKey });
    await queryClient.prefetchQuery<unknown>(list);
  };
  void refresh(groceries);
  void refresh(myList);
}

/**
 * Refetches after an error: the server may have acted although its reply was lost, or another phone
 * may have changed the list.
 */
const changeLists = (change: Parameters<typeof optimisticUpdate>[0]) =>
  optimisticUpdate(change).catch((error: unknown) => {
    refreshGroceryList();
    throw error;
  });

/**
 * An optimistic removal from a cached list. Rolling back puts the records where they were, oldest
 * first as the server lists them.
 */
function removal<T extends { id: number }>(name: string, isGone: (record: T) => boolean) {
  const gone = queryClient.getQueryData<T[]>([name])?.filter(isGone) ?? [];
  return {
    apply: () => patchRecords<T>([name], (record) => (isGone(record) ? null : record)),
    rollBack: () =>
      patchEntries([name], (entry) => {
        const others = (entry as T[]).filter((record) => !isGone(record));
        return [...others, ...gone].sort((a, b) => a.id - b.id);
      }),
  };
}

/** What the user has to buy, and what can be done with it. */
export function useIngredientsActionQuery() {
  const { data: ingredients, ...list } = wholeList(useQuery(groceries));
  return {
    ingredients,
    ...list,
    onToggleIngredient: changeItem,
    onDeleteIngredient: (id: number) => changeItem(id, 'deleted'),
  };
}

/** Where the server files ingredients of which it knows no category. */
export const NO_CATEGORY = 17;

export interface NewGrocery {
  ingredient: Ingredient;
  category: ShopCategory | null;
}

/** Ingredients to add: matches for the text, and what was added recently. */
export function useIngredientsSearchQuery(text: string, onAdded: (id: number) => void) {
  const { t } = useTranslation();
  const { data: recentlyAdded = [] } = useQuery({
    queryKey: [queryKeys.shopIngredientsRecentAdded],
    queryFn: async () => entriesOf(await showRecent()).filter(hasIngredient),
  });
  const { data: searchedIngredients, ...search } = wholeList(
    useQuery({
      queryKey: [queryKeys.shopIngredientsSearch, text],
      queryFn: async () => (await getIngredientsByQuery({ page: 1, query: text })).data.data,
      enabled: text !== '',
      placeholderData: keepPreviousData,
      gcTime: 0,
    })
  );
  const { action: onAddIngredient, isLoading: isAdding } = useUserAction({
    act: async ({ ingredient, category }: NewGrocery) => {
      const item = await createOnce({
        list: 'groceries',
        key: ingredient.id,
        send: () =>
          addOneShoppingItem({
            user_id: ownProfile().id ?? 0,
            ingredient,
            ingredient_id: ingredient.id,
            category,
            category_id: category?.id ?? NO_CATEGORY,
            is_checked: false,
            description: null,
          }),
        read: async () => (await showRecent()).data,
        known: queryClient.getQueryData<ShoppingItem[]>(groceries.queryKey),
        isIt: (one) => one.ingredient_id === ingredient.id && !isBeingDeleted(one.id),
      });
      const added = withFields(item, { ingredient, category });
      addRecord([queryKeys.shopIngredients], added, 'last');
      onAdded(item.id);
    },
    failure: t('general:GENERAL_API_ERROR'),
  });
  return {
    recentlyAdded,
    searchedIngredients,
    ...search,
    onAddIngredient,
    isAdding,
  };
}

/** The recipes that the user shops for. */
export function useMyListActionQuery() {
  const { data, ...list } = wholeList(useQuery(myList));
  const { action: onDeleteMyList } = useUserAction({
    act: (id: number) => {
      const entry = removal<MyListEntry>(queryKeys.shopMyList, (one) => one.id === id);
      const items = removal<Grocery>(queryKeys.shopIngredients, (one) => one.my_list_id === id);
      const both = (step: 'apply' | 'rollBack') => () => {
        entry[step]();
        items[step]();
      };
      return changeLists({
        apply: both('apply'),
        rollBack: both('rollBack'),
        send: () => retryUntilGone(() => deleteOneRecipe(id)),
      });
    },
    success: 'Successfully deleted',
    failure: 'Failed to delete',
  });
  const { action: onBoughtMyList } = useUserAction({
    act: (id: number) => {
      const mark = (status: MyListEntry['status']) => () =>
        patchRecords<MyListEntry>([queryKeys.shopMyList], (entry) =>
          entry.id === id ? withFields(entry, { status }) : entry
        );
      return changeLists({
        apply: mark(1),
        rollBack: mark(0),
        send: () => retryUntilAnswered(() => markAsBought(id)),
      });
    },
    success: 'Successfully marked as bought',
    failure: 'Failed to mark as bought',
  });
  return {
    myList: data,
    ...list,
    onDeleteMyList,
    onBoughtMyList,
  };
}

/** Recipes whose ingredients a grocer sells, or all grocers do. */
export function useShoppableRecipesQuery(filter: { vendor_id?: number }) {
  const diet = useDiet();
  return usePagedList({
    queryKey: [queryKeys.shopRecipes, diet, filter],
    fetchPage: async (page) =>
      pageOf(
        await getShoppableRecipes({
          page,
          dietaries: [diet],
          ...filter,
        })
      ),
    keepsPrevious: true,
  });
}

/** What somebody else has to buy. */
export function usePublicShoppingList(userId: number) {
  const query = useQuery({
    queryKey: [queryKeys.publicShoppingList, userId],
    queryFn: async () => entriesOf(await getOneShoppingList(userId)).filter(hasIngredient),
  });
  const { data: ingredients, ...list } = wholeList(query);
  return { ingredients, ...list, hasFailed: query.isError && query.isFetchedAfterMount };
}
