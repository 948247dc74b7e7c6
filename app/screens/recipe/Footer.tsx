/*
 * Keeps the main actions of a recipe in one bar. Cooking and saving are handled by the parent,
 * which also says when a save is running, while Like sends its reaction itself. The bar therefore
 * holds no state and follows the recipe it is given.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { IconButton } from '@/components/controls/IconButton';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, footerBar, radii, styling } from '@/theme';

import { Like } from './Like';

interface FooterProps {
  /**
   * is_favorite picks both icon and label of the save button. The press handler is the same in
   * either case, so the parent has to tell saving from unsaving.
   */
  recipe: Pick<Recipe, 'id' | 'is_liked' | 'is_favorite'>;
  onPublishNotes: () => void;
  onPressSave: () => void;
  /**
   * Disables the save button alone.
   */
  isSaving: boolean;
}

/** The bar below a recipe: cooked it, save, like. */
export function Footer({ recipe, onPublishNotes, onPressSave, isSaving }: FooterProps) {
  const { id, is_liked, is_favorite } = recipe;
  const { t } = useTranslation();
  // The bottom inset is added to the padding: an inset of 34 gives 46, and none leaves 12.
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom + 12 }]}>
      <Button
        onPress={onPublishNotes}
        style={styles.madeIt}
        testID="recipe_made_it_btn"
        title={t('recipe:RECIPE_MADE_IT')}
      />
      <IconButton
        color={colors.red_1}
        disabled={isSaving}
        icon={{ set: 'material', name: is_favorite ? 'bookmark' : 'bookmark-border' }}
        label={t(is_favorite ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE')}
        onPress={onPressSave}
        style={styles.save}
        testID="recipe_save_btn"
      />
      <Like id={id} isLiked={is_liked} />
    </View>
  );
}

/**
 * madeIt takes the width that the save and like buttons leave.
 */
const styles = StyleSheet.create({
  bar: {
    ...footerBar,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: styling.margin,
    paddingTop: 12,
  },
  madeIt: { flex: 1, paddingHorizontal: 8, borderRadius: radii.round },
  save: {
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: colors.red_1,
    borderRadius: radii.round,
  },
});
