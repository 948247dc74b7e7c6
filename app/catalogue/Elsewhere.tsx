import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';

/** Another screen, to leave a story and come back to it. */
export function Elsewhere() {
  return (
    <>
      <HeaderComponent isBack title="Elsewhere" />
      <View style={styles.page}>
        <Text>Whatever was open on the screen before is closed when you go back.</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
});
