/*
 * Lists the stories under the headings of their sets and opens the one that is pressed. The sets
 * are read as they are, so a new story or set appears without a change here.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { colors, textStyles } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

import { sets } from './stories';
import type { StoryRoutes } from './storyRoutes';

/**
 * Only the name goes to the next page, which finds the story by it. A name must therefore be
 * unique across all sets, not just in its own.
 */
export function StoryList({ navigation }: NativeStackScreenProps<StoryRoutes, 'Stories'>) {
  // Headings and rows follow the order in which the keys were written, as objects keep it for
  // names that aren't whole numbers.
  return (
    <>
      <HeaderComponent title="Components" />
      <ScrollView>
        {Object.entries(sets).map(([title, stories]) => (
          <View key={title}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            {Object.keys(stories).map((name) => (
              <Touchable
                key={name}
                onPress={() => navigation.navigate('Story', { name })}
                style={[uiTheme.listItem, styles.row]}>
                <Text style={styles.name}>{name}</Text>
                <Icon set="material" name="chevron-right" color={colors.gray_24} />
              </Touchable>
            ))}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...textStyles.title, paddingTop: 24, paddingHorizontal: 20 },
  row: { alignItems: 'center' },
  name: { fontSize: 16 },
});
