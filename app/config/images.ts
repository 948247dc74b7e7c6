import type { ImageRequireSource } from 'react-native';

/** Pictures that ship with the app. */
export const IMAGES = {
  EMPTY: require('@/assets/images/empty_scheduled.png') as ImageRequireSource, // where there is nothing to show
  LOGO: {
    VEMORA: {
      SQUARE: require('@/assets/images/logo/square-logo.png') as ImageRequireSource,
      LABEL_SQUARE:
        require('@/assets/images/logo/Vemora_logo_icon_black.png') as ImageRequireSource,
    },
  },
  ICONS: {
    MY_LIST: require('@/assets/images/icons/my_list.png') as ImageRequireSource, // black
    NEW: require('@/assets/images/icons/new.png') as ImageRequireSource,
    SHOP: require('@/assets/images/icons/shop.png') as ImageRequireSource, // white
    FLAME_CART: require('@/assets/images/icons/flame_cart.png') as ImageRequireSource,
  },
  /** Pages of the shoppable-recipes explainer. */
  SHOP_POPUP: {
    POP_UP_1: require('@/assets/images/shop_popup/edu_popup_1.png') as ImageRequireSource,
    POP_UP_2: require('@/assets/images/shop_popup/edu_popup_2.png') as ImageRequireSource,
    POP_UP_3: require('@/assets/images/shop_popup/edu_popup_3.png') as ImageRequireSource,
    POP_UP_4: require('@/assets/images/shop_popup/edu_popup_4.png') as ImageRequireSource,
    POP_UP_5: require('@/assets/images/shop_popup/edu_popup_5.png') as ImageRequireSource,
  },
};

/** Languages of the interface, as the user chooses among them. */
export const languages = [
  {
    id: 'en',
    name: 'English',
    icon: require('@/assets/images/languages/english.png') as ImageRequireSource,
  },
  {
    id: 'id',
    name: 'Indonesian',
    icon: require('@/assets/images/languages/indonesian.png') as ImageRequireSource,
  },
] as const;
