/*
 * Shows the button variants, icon buttons and check boxes in their different states. One loading
 * flag is shared, so pressing a button that calls load puts all those that receive isLoading into
 * their loading state together. Nothing is really loaded: a timer clears the flag again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CheckBox } from '@/components/controls/CheckBox';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Buttons() {
  const { t } = useTranslation();
  const { title } = useSamples();
  // Drives both check boxes, the second with the opposite value, so one is ticked while the other
  // isn't and pressing either swaps them.
  const [checked, setChecked] = useState(true);
  const [isLoading, setLoading] = useState(false);
  // The props common to the icon buttons, spread into each before its own. The const assertion
  // keeps 'material' and 'share' as literal types, where plain strings would be too wide for a
  // prop that accepts only certain names.
  const share = {
    icon: { set: 'material', name: 'share' },
    label: t('general:GENERAL_SHARE'),
    // The arrow function delays the lookup of load until a press. Naming load directly here would
    // throw, as the constant is only initialised further down.
    onPress: () => load(),
  } as const;
  // A press at 0 ms shows the loading state until about 1500 ms. Each press starts a timer of its
  // own, and the first to run out clears the flag for all buttons.
  const load = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 1500);
  };
  return (
    <>
      <Example title="Loads for a moment when pressed">
        <Button isLoading={isLoading} onPress={load} title={t('general:GENERAL_SAVE')} />
        <Button
          isLoading={isLoading}
          onPress={load}
          title={t('general:GENERAL_CANCEL')}
          variant="outline"
        />
        <Button isLoading={isLoading} onPress={load} title={title} variant="soft" />
        <Button isLoading={isLoading} onPress={load} title={title} variant="clear" />
      </Example>
      <Example title="A link, and icon buttons: at the margin, plain, on a picture, disabled">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <Text>{title}</Text>
          <Button onPress={load} title={t('general:GENERAL_SEE_ALL')} variant="link" />
        </View>
        <View style={{ flexDirection: 'row', backgroundColor: colors.red_3 }}>
          <IconButton {...share} edge="left" />
          <IconButton {...share} isLoading={isLoading} />
          <IconButton {...share} disc={colors.white} />
          <IconButton {...share} disabled />
        </View>
      </Example>
      <Example title="Disabled">
        <Button disabled title={title} />
        <Button disabled title={title} variant="outline" />
      </Example>
      <Example title="With an icon, side by side">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <Button
            icon={{ set: 'material', name: 'favorite' }}
            onPress={load}
            style={{ flex: 1 }}
            title={t('general:GENERAL_LIKE')}
          />
          <Button
            icon={{ set: 'material', name: 'share' }}
            onPress={load}
            style={{ flex: 1 }}
            title={t('general:GENERAL_SHARE')}
            variant="outline"
          />
        </View>
      </Example>
      <Example title="Check box">
        <CheckBox checked={checked} onPress={() => setChecked(!checked)} title={title} />
        <CheckBox checked={!checked} onPress={() => setChecked(!checked)} title={title} />
      </Example>
    </>
  );
}
