/*
 * Shows a challenge's hashtag on a coloured pill. A press first records the click for analytics
 * and then opens the challenge's page.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { push } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts, radii } from '@/theme';

interface RecipeChallengeChipProps {
  /**
   * 0 means that there is nowhere to go: the pill still shows but cannot be pressed. RecipeHead
   * passes 0 in a preview.
   */
  challengeId: number;
  hashtag: string;
}

/** The challenge that the recipe was entered in. */
export function RecipeChallengeChip({ challengeId, hashtag }: RecipeChallengeChipProps) {
  return (
    <Touchable
      disabled={!challengeId}
      onPress={() => {
        logAnalytics('vm_challenge_clicked', {
          challenge: challengeId,
          from: 'Recipe',
          section: 'Recipe',
        });
        push('Challenge', { id: challengeId });
      }}
      style={styles.touch}
      testID="recipe_challenge">
      <View style={styles.chip}>
        <Icon set="material" name="emoji-events" color={colors.white} size={18} />
        <Text numberOfLines={1} style={styles.hashtag}>
          {hashtag}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Aligning to the start keeps the pill as wide as its content instead of stretching it across the
 * column. The maximum width and the shrinking hashtag work together: a long hashtag is cut off on
 * its one line rather than pushed past the edge.
 */
const styles = StyleSheet.create({
  touch: { alignSelf: 'flex-start', justifyContent: 'center', maxWidth: '100%' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: radii.round,
    backgroundColor: colors.red_21,
  },
  hashtag: { flexShrink: 1, color: colors.white, fontFamily: fonts.lato.bold },
});
