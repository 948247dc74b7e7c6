/*
 * Stands in for the app's screens that a widget in the catalogue tries to open, and shows what was
 * asked for.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';

import type { StoryRoutes } from './storyRoutes';

/** Another screen, to leave a story and come back to it. */
export function Elsewhere({ route }: NativeStackScreenProps<StoryRoutes, 'Elsewhere'>) {
  // The wanted action arrives as JSON text. Params are missing when the page is opened by its
  // address, so the second text may be empty.
  return (
    <>
      <HeaderComponent isBack title="Elsewhere" />
      <View style={styles.page}>
        <Text>Whatever was open on the screen before is closed when you go back.</Text>
        <Text>{route.params?.wanted}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 20 },
});
