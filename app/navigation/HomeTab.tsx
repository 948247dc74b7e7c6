import { ScreenStack } from './ScreenStack';
import { useBranchAndNavigationConfig } from './useBranchAndNavigationConfig';

export function HomeTab() {
  useBranchAndNavigationConfig();
  return <ScreenStack names={['Home Threads', 'Feed Stories', 'Feed Recipes', 'Feed Challenge']} />;
}
