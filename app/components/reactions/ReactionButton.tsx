import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { secondTapOver, useOneAtATime } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { HIDE_REACTIONS, useBusEvent } from '@/services/eventBus';
import { colors, fonts } from '@/theme';

import { ReactionIcon } from './ReactionIcon';
import type { ReactionKind, ReactionType } from './reactionKinds';
import { ReactionPicker } from './ReactionPicker';

/**
 * Fits the icon and the longest name in all languages: otherwise the buttons beside it would move
 * with each choice.
 */
export const namedWidth = 102;

interface ReactionButtonProps {
  kinds: readonly ReactionKind[];
  liked: Reaction; // the viewer's own
  isLiking: boolean; // being sent: another choice has to wait
  onLike: (type: ReactionType) => void;
  style?: StyleProp<ViewStyle>; // a border gets the reaction's colour
  pickerStyle: StyleProp<ViewStyle>; // its position, measured from the button
  showsLabel?: boolean;
  testID?: string;
}

/** The viewer's own reaction. A press offers all of them, until one is chosen or the page moves. */
export function ReactionButton({
  kinds,
  liked,
  isLiking,
  onLike,
  style,
  pickerStyle,
  showsLabel = true,
  testID,
}: ReactionButtonProps) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  useBusEvent(HIDE_REACTIONS, () => onToggleVisibility(false));
  const own = kinds.find(({ type }) => type === liked);
  const { isRunning: isClosing, run } = useOneAtATime();
  const choose = (type: ReactionType) => {
    void run(secondTapOver);
    onToggleVisibility(false);
    onLike(type);
  };
  return (
    <View>
      {(isVisible || isClosing) && (
        <ReactionPicker
          kinds={kinds}
          onChoose={isVisible ? choose : () => {}} // catches the second press of a double tap
          style={[pickerStyle, !isVisible && styles.unseen]}
        />
      )}
      <Touchable
        aria-expanded={isVisible}
        aria-label={t(own?.label ?? 'general:GENERAL_REACT')}
        disabled={isLiking}
        onPress={onToggleVisibility}
        style={[styles.button, { borderColor: own?.color ?? colors.red_1 }, style]}
        testID={testID}>
        {own ? (
          <>
            <ReactionIcon kind={own} size={22} />
            {showsLabel && <Text style={styles.label}>{t(own.label)}</Text>}
          </>
        ) : (
          <Icon set="material" name="favorite-border" color={colors.red_1} />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 48,
    height: 48,
  },
  label: { color: colors.gray_4, fontFamily: fonts.lato.semiBold, fontSize: 13 },
});
