import { ScreenStack } from './ScreenStack';

export function ShopTabStack() {
  return <ScreenStack names={['Shop Recipes', 'Shop Mylist', 'Shop Ingredients']} />;
}
