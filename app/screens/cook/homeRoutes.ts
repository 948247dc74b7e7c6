import type { ImageRequireSource } from 'react-native';

import type { TextKey } from '@/i18n';

/** The categories behind the buttons of the cook tab, in their order. */
export const HOME_ROUTES = [
  { key: 'Meals', name: 'cook:COOK_MEALS', icon: require('@/assets/images/cook/meals.webp') },
  { key: 'Baking', name: 'cook:COOK_BAKING', icon: require('@/assets/images/cook/baking.webp') },
  {
    key: 'Cuisines',
    name: 'cook:COOK_CUISINES',
    icon: require('@/assets/images/cook/cuisines.webp'),
  },
  {
    key: 'Diets & Allergies',
    name: 'cook:COOK_DIETS',
    icon: require('@/assets/images/cook/diets.webp'),
  },
  { key: 'Dessert', name: 'cook:COOK_DESSERT', icon: require('@/assets/images/cook/dessert.webp') },
  {
    key: 'Cooking Appliances',
    name: 'cook:COOK_APPLIANCES',
    icon: require('@/assets/images/cook/appliances.webp'),
  },
  { key: 'New Recipes', name: 'cook:COOK_NEW', icon: require('@/assets/images/cook/new.webp') },
  {
    key: 'Baby & Me',
    name: 'cook:COOK_BABY_AND_ME',
    icon: require('@/assets/images/cook/baby.webp'),
  },
] as const satisfies readonly { key: string; name: TextKey; icon: ImageRequireSource }[];
