import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ReactionIcon } from '@/components/reactions/ReactionIcon';
import { recipeReactions } from '@/components/reactions/reactionKinds';
import { ReactionPicker } from '@/components/reactions/ReactionPicker';
import { useRecipeLikeQuery } from '@/hooks/api/recipes';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { HIDE_REACTIONS, useEvent } from '@/services/eventBus';
import { colors, fonts } from '@/theme';

interface LikeProps {
  id: number;
  isLiked: Recipe['is_liked'];
}

/** The reader's own reaction to a recipe; a press offers the others. */
export function Like({ id, isLiked }: LikeProps) {
  const { t } = useTranslation();
  const { onLikeRecipe, isLoading } = useRecipeLikeQuery();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  useEvent(HIDE_REACTIONS, () => onToggleVisibility(false));
  const own = recipeReactions.find(({ type }) => type === isLiked);
  return (
    <View>
      {isVisible && (
        <ReactionPicker
          onChoose={(type) => {
            onToggleVisibility(false);
            void onLikeRecipe({ id, type });
          }}
          style={styles.picker}
        />
      )}
      <Touchable
        aria-expanded={isVisible}
        aria-label={own ? t(own.label) : 'React'}
        disabled={isLoading}
        onPress={onToggleVisibility}
        style={[styles.button, { borderColor: own?.color ?? colors.red_1 }]}
        testID="recipe_like_btn">
        {isLoading ? (
          <ActivityIndicator color={colors.red_1} size="small" />
        ) : own ? (
          <>
            <ReactionIcon type={own.type} />
            <Text style={styles.label}>{t(own.label)}</Text>
          </>
        ) : (
          <Icon set="material" name="favorite-border" color={colors.red_1} />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { top: -80, right: 0 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 48,
    height: 48,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 24,
  },
  label: { color: colors.gray_4, fontFamily: fonts.lato.semiBold, fontSize: 13 },
});
