import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';

import { useGoBack } from './useGoBack';

/** The back chevron of screens that draw their own top. */
export function BackIcon({ onPress }: { onPress?: () => void }) {
  const goBack = useGoBack();
  return (
    <Touchable aria-label="Back" hitSlop={10} onPress={onPress ?? goBack} testID="back_btn">
      <Icon set="entypo" name="chevron-left" size={30} />
    </Touchable>
  );
}
