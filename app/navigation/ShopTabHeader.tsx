import { TabHeader } from './TabHeader';

const pages = [
  { name: 'Shop Recipes' as const, title: 'Recipes', event: 'vm_visit_shop' },
  { name: 'Shop Mylist' as const, title: 'My List', event: 'vm_visit_my_list' },
  { name: 'Shop Ingredients' as const, title: 'Ingredients', event: 'vm_visit_my_ingredients' },
];

/** `page` is the name of the page on screen; its stack has none before it is first shown. */
export const ShopTabHeader = ({ page = 'Shop Recipes' }: { page?: string | undefined }) => (
  <TabHeader page={page} pages={pages} />
);
