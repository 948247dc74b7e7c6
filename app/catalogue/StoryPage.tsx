/*
 * Shows one story, found by the name in the route, below a row of switches. Language is a setting
 * of the whole app; the other switches are kept in the route's params. Pressing one changes the
 * params, and the page renders again with them.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { changeLanguage, useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { NarrowPhone } from './NarrowPhone';
import { basics, stories } from './stories';
import type { StoryRoutes } from './storyRoutes';

/** A story, with switches for conditions that all widgets must handle. */
export function StoryPage({ navigation, route }: NativeStackScreenProps<StoryRoutes, 'Story'>) {
  const { language } = useTranslation();
  // Because the flags are in the params, the address on the web holds them too. The narrow iframe
  // loads that address without isNarrow, so it keeps long texts and missing pictures but doesn't
  // open another iframe inside itself.
  const { name, isLong = false, isMissing = false, isNarrow = false } = route.params;
  // Undefined for a name that doesn't exist, for example from an old address. Then only the header
  // and the switches appear.
  const Story = stories[name];
  // Going back leads to the list however the story was opened. Switches for long texts and
  // pictures appear only for the basic stories, and setParams merges, so changing one flag keeps
  // the others. The narrow story gets no ScrollView around it.
  return (
    <>
      <HeaderComponent isBack onBack={() => navigation.popTo('Stories')} title={name} />
      <View style={styles.switches}>
        <Switch
          isOn={language === 'id'}
          onPress={() => changeLanguage(language === 'id' ? 'en' : 'id')}
          title="Bahasa"
        />
        {name in basics && (
          <>
            <Switch
              isOn={isLong}
              onPress={() => navigation.setParams({ isLong: !isLong })}
              title="Long texts"
            />
            <Switch
              isOn={isMissing}
              onPress={() => navigation.setParams({ isMissing: !isMissing })}
              title="No pictures"
            />
          </>
        )}
        <Switch
          isOn={isNarrow}
          onPress={() => navigation.setParams({ isNarrow: !isNarrow })}
          title="320"
        />
      </View>
      {Story &&
        (isNarrow ? (
          <NarrowPhone>
            <Story />
          </NarrowPhone>
        ) : (
          <ScrollView contentContainerStyle={styles.story} keyboardShouldPersistTaps="handled">
            <Story />
          </ScrollView>
        ))}
    </>
  );
}

interface SwitchProps {
  title: string;
  isOn: boolean;
  onPress: () => void;
}

/**
 * Keeps no state of its own: it shows isOn, and a press only tells the page, which passes the new
 * value down.
 */
function Switch({ title, isOn, onPress }: SwitchProps) {
  return (
    <Touchable
      aria-checked={isOn}
      onPress={onPress}
      role="switch"
      style={[styles.switch, isOn && styles.on]}>
      <Text style={[styles.switchText, isOn && styles.onText]}>{title}</Text>
    </Touchable>
  );
}

/**
 * The styles for "on" come second in their lists and so override the colours of the base. With
 * flexGrow a short story can fill the page, while a long one still scrolls.
 */
const styles = StyleSheet.create({
  switches: { flexDirection: 'row', gap: 6, padding: 8, backgroundColor: colors.white_5 },
  switch: {
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: colors.white_8,
  },
  on: { backgroundColor: colors.gray_3 },
  switchText: { fontSize: 12 },
  onText: { color: colors.white },
  story: { flexGrow: 1, gap: 24, padding: 16 },
});
