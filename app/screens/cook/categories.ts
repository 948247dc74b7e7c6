/*
 * Holds the settings of the category pages in two tables keyed by route name. One is for pages
 * that show all recipes of a category, the other for pages that list several categories with a few
 * recipes each. Both are checked against their types while the keys stay exact, and the route name
 * types are derived from those keys, so adding an entry also extends the type.
 */
import { dietsUrl, equipmentsUrl } from '@/config/addresses';
import { FCM_TOPICS } from '@/config/constants';
import type { Category, useCategories } from '@/hooks/api/cook';
import type { TextKey } from '@/i18n';
import type { ListKind } from '@/models/resources';

interface Shown {
  title: TextKey;
  topic?: string; // the push topic that the device subscribes to
}

/** Pages with all recipes of one category. */
export const filteredCategories = {
  Baking: {
    title: 'cook:COOK_BAKING',
    kind: 'occasions',
    id: 14,
    topic: FCM_TOPICS.BAKING,
    events: 'baking',
  },
  Dessert: { title: 'cook:COOK_DESSERT', kind: 'meals', id: 9, events: 'dessert' },
  'New Recipes': {
    title: 'cook:COOK_NEW',
    kind: 'occasions',
    id: 45,
    topic: FCM_TOPICS.NEW_RECIPES,
    events: 'new_recipes',
  },
} as const satisfies Record<string, Shown & { kind: ListKind; id: number; events: string }>;

/**
 * One entry describes a whole page, while `kindOf` and `pictureOf` are functions because their
 * results depend on the single category.
 */
interface CategoryList extends Shown {
  /**
   * Derived from the first parameter of `useCategories`, so a list name that the hook doesn't
   * accept fails to compile.
   */
  list: Parameters<typeof useCategories>[0];
  /**
   * Gives the kind under which a category's recipes are looked up.
   */
  kindOf: (category: Category) => ListKind;
  pageName: string; // for analytics, like the next two
  scrollEvent: string;
  seeAllName?: string; // the page name behind "See All", if it differs
  /** "See All" also subscribes to the category's pushes. */
  hasTopics?: true;
  /**
   * Turns a category's image into its full address. Left out for `Meals` and `Cuisines`, so a
   * caller must allow for its absence.
   */
  pictureOf?: (image: string) => string;
}

/** Pages with a few recipes of every category. */
const listedCategories = {
  Meals: {
    title: 'cook:COOK_MEALS',
    list: 'cookMeals',
    kindOf: () => 'meals',
    pageName: 'Meals',
    scrollEvent: 'vm_scroll_meal',
  },
  Cuisines: {
    title: 'cook:COOK_CUISINES',
    list: 'cookCuisines',
    kindOf: () => 'cuisines',
    pageName: 'Cuisines',
    scrollEvent: 'vm_scroll_cuisine',
  },
  'Diets & Allergies': {
    title: 'cook:COOK_DIETS',
    list: 'cookDiets',
    // This page mixes two kinds. A category of type `allergies` keeps that as its kind, and any
    // other type becomes `dietaries`.
    kindOf: ({ type }) => (type === 'allergies' ? type : 'dietaries'),
    pageName: 'Diets',
    scrollEvent: 'vm_scroll_diet',
    seeAllName: 'Diets & Allergies',
    hasTopics: true,
    pictureOf: (image) => dietsUrl + image,
  },
  'Cooking Appliances': {
    title: 'cook:COOK_APPLIANCES',
    list: 'cookAppliances',
    kindOf: () => 'equipment',
    pageName: 'Cooking Appliances',
    scrollEvent: 'vm_scroll_cooking_appliance',
    hasTopics: true,
    pictureOf: (image) => equipmentsUrl + image,
  },
  'Baby & Me': {
    title: 'cook:COOK_BABY_AND_ME',
    topic: FCM_TOPICS.BABY_AND_ME,
    list: 'cookBabyAndMe',
    kindOf: () => 'occasions',
    pageName: 'Baby & Me',
    scrollEvent: 'vm_scroll_baby_and_me',
    // The image is used as it comes, without a prefix like those of the diets and appliances.
    pictureOf: (image) => image,
  },
} satisfies Record<string, CategoryList>;

export type FilteredCategory = keyof typeof filteredCategories;
export type ListedCategory = keyof typeof listedCategories;
/**
 * Returns the wide `CategoryList` type, so optional fields such as `topic` can be read on any
 * entry; on the table's own exact types that wouldn't compile for entries without them.
 */
export const listedCategory = (name: ListedCategory): CategoryList => listedCategories[name];
