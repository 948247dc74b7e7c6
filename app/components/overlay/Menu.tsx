/*
 * Opens a list of options beside the control that was pressed. `Menu` holds the visibility and the
 * measured anchor and hands `open` to its render function, while `MenuAt` gets both as props and
 * so works with an anchor from elsewhere, too. Every way out goes through `choose` from
 * `useRunAfterClose`: an option passes its action along, a tap beside the list or the back button
 * passes none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { colors, coralWords, floating } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

import { Anchored } from './Anchored';
import { FocusOverlay, type CloseOverlay } from './FocusOverlay';
import { useAnchor } from './useAnchor';
import { useRunAfterClose } from './useRunAfterClose';

export interface MenuOption {
  /**
   * Also the React key in the list, so two options of one menu must not share a label.
   */
  label: string;
  onPress: () => void;
  icon?: IconGlyph;
  isWarning?: boolean;
}

interface MenuProps {
  options: MenuOption[];
  /** Renders the control. It calls `open` when pressed, long-pressed … */
  children: (open: () => void) => ReactNode;
}

/** A small list of choices beside the control that opens it. */
export function Menu({ options, children }: MenuProps) {
  const { ref, anchor, measure } = useAnchor();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Measures at each opening, because the control may have moved since the last one, for example
  // by scrolling. `MenuAt` shows nothing while the anchor is undefined, so the first opening
  // doesn't depend on which of the two calls takes effect first.
  const open = () => {
    measure();
    onToggleVisibility(true);
  };
  // `collapsable={false}` keeps Android from flattening this purely grouping view, which would
  // leave `ref` without a native view to measure.
  return (
    <>
      <View collapsable={false} ref={ref}>
        {children(open)}
      </View>
      <MenuAt
        anchor={anchor}
        isVisible={isVisible}
        onClose={onToggleVisibility}
        options={options}
      />
    </>
  );
}

interface MenuAtProps {
  anchor: LayoutRectangle | undefined;
  isVisible: boolean;
  onClose: CloseOverlay;
  options: MenuOption[];
}

/** The menu itself, beside its anchor. A choice runs once it is gone. */
export function MenuAt({ anchor, isVisible, onClose, options }: MenuAtProps) {
  const { choose, onGone } = useRunAfterClose(onClose);
  // Drops the `false` that the overlay passes to its callbacks; otherwise `choose` would receive
  // it in place of an action.
  const close = () => choose();
  return (
    <FocusOverlay
      backdropStyle={styles.backdrop}
      fullScreen
      onBackdropPress={close}
      onClose={close}
      onGone={onGone}
      onRequestClose={close}
      showOverlay={isVisible && anchor !== undefined}>
      {anchor && (
        <Anchored anchor={anchor} side="bottom" style={styles.menu}>
          {options.map((option) => (
            <Touchable
              key={option.label}
              onPress={() => choose(option.onPress)}
              role="menuitem"
              style={styles.option}>
              {option.icon && (
                <Icon
                  {...option.icon}
                  color={option.isWarning ? colors.red_4 : colors.gray_3}
                  size={20}
                />
              )}
              <Text style={[styles.label, option.isWarning && styles.warning]}>{option.label}</Text>
            </Touchable>
          ))}
        </Anchored>
      )}
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.transparent },
  menu: { ...floating, minWidth: 160, paddingVertical: 6 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  label: { flexShrink: 1, fontSize: 16 },
  warning: { color: coralWords },
});
