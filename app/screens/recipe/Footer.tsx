import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, fonts } from '@/theme';

import { Like } from './Like';

interface FooterProps {
  recipe: Pick<Recipe, 'id' | 'is_liked' | 'is_favorite'>;
  onPublishNotes: () => void;
  onPressSave: (id: number) => void;
  isSaving: boolean;
}

/** Stays below the recipe: what the reader does with it. */
export function Footer({ recipe, onPublishNotes, onPressSave, isSaving }: FooterProps) {
  const { id, is_liked, is_favorite } = recipe;
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom + 12 }]}>
      <Button
        onPress={onPublishNotes}
        style={styles.madeIt}
        testID="recipe_made_it_btn"
        title={t('recipe:RECIPE_MADE_IT')}
        titleStyle={styles.title}
      />
      <Touchable
        aria-label={t(is_favorite ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE')}
        disabled={isSaving}
        onPress={() => onPressSave(id)}
        style={[styles.save, isSaving && styles.busy]}
        testID="recipe_save_btn">
        <Icon
          set="material"
          name={is_favorite ? 'bookmark' : 'bookmark-border'}
          color={colors.red_1}
        />
      </Touchable>
      <Like id={id} isLiked={is_liked} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.gray_7,
    backgroundColor: colors.white,
  },
  // A long title beside a long reaction takes two lines in the same height.
  madeIt: { flex: 1, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 24 },
  title: { fontFamily: fonts.lato.bold, fontSize: 16 },
  save: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: colors.red_1,
    borderRadius: 24,
  },
  busy: { opacity: 0.4 },
});
