/*
 * Shows a menu opened by a long press or by an icon, a tooltip on a button, and a spotlight that
 * stays until its lit button is pressed. The menus hand their child a function that opens them, so
 * they need no state here, whereas the two tooltips are each controlled by a toggle.
 */
import { View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Menu } from '@/components/overlay/Menu';
import { Tooltip } from '@/components/overlay/Tooltip';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { showToast } from '@/services/toast';
import { colors } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function MenusAndTooltips() {
  const { t } = useTranslation();
  const { text } = useSamples();
  const hint = useVisibilityToggle();
  const spot = useVisibilityToggle();
  // Takes the message first and returns the handler, so tell('Copy') can be written directly as
  // onPress. With a single function the toast would be shown while rendering instead of on a
  // press.
  const tell = (message: string) => () => showToast({ type: 'info', message });
  // The const assertion keeps the icon names as literal types but also makes the list readonly.
  // That is why each menu gets a copy, [...options]: a readonly list isn't accepted where a
  // mutable array is expected.
  const options = [
    {
      label: t('share:SHARE_COPY_TEXT'),
      icon: { set: 'material', name: 'content-copy' },
      onPress: tell('Copy'),
    },
    {
      label: t('general:GENERAL_DELETE'),
      icon: { set: 'material', name: 'delete-outline' },
      isWarning: true,
      onPress: tell('Delete'),
    },
  ] as const;
  // Called twice for the spotlight: once for the button on the page, which opens it, and once for
  // the lit copy, which closes it. Building both here keeps them the same in size and look, so the
  // lit one matches the one it stands for.
  const newGroup = (onPress: () => void) => (
    <Touchable
      aria-label="New group"
      onPress={onPress}
      style={{ padding: 11, borderRadius: 12, backgroundColor: colors.white }}>
      <Icon set="material" name="group-add" color={colors.red_1} />
    </Touchable>
  );
  // The trigger decides the gesture: the same open function is given to onLongPress, after 200 ms,
  // in one menu and to onPress in the other. The spotlight passes true and false explicitly, so
  // pressing a button twice can't reverse its effect.
  return (
    <>
      <Example title="Menu at an icon, and by a long press">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Menu options={[...options]}>
            {(open) => (
              <Touchable
                delayLongPress={200}
                onLongPress={open}
                style={{ padding: 14, borderRadius: 14, backgroundColor: colors.white_4 }}>
                <Text>Hold me</Text>
              </Touchable>
            )}
          </Menu>
          <Menu options={[...options]}>
            {(open) => (
              <IconButton
                icon={{ set: 'material', name: 'more-vert' }}
                label="More"
                onPress={open}
                size={20}
              />
            )}
          </Menu>
        </View>
      </Example>
      <Example title="Tooltip">
        <Tooltip
          content={<Text style={{ color: colors.white }}>{text}</Text>}
          isVisible={hint.isVisible}
          onClose={hint.onToggleVisibility}>
          <Button onPress={() => hint.onToggleVisibility()} title="Hint" variant="outline" />
        </Tooltip>
      </Example>
      <Example title="Spotlight: only the lit button closes it">
        <View style={{ alignSelf: 'flex-end' }}>
          <Tooltip
            content={
              <Text style={{ width: 180, color: colors.white }}>{t('home:DAY_3_TEXT')}</Text>
            }
            isVisible={spot.isVisible}
            onClose={spot.onToggleVisibility}
            side="left"
            spotlight={newGroup(() => spot.onToggleVisibility(false))}
            staysOpen>
            {newGroup(() => spot.onToggleVisibility(true))}
          </Tooltip>
        </View>
      </Example>
    </>
  );
}
