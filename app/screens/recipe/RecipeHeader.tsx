import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { RecipeActionSheet } from '@/components/recipe/RecipeActionSheet';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, fonts, hexAlpha } from '@/theme';

import type { HeaderStyle } from './useRecipePageAnimation';

interface RecipeHeaderProps {
  recipe: Pick<Recipe, 'id' | 'recipename' | 'publisher' | 'is_favorite'>;
  style: HeaderStyle;
  onSave: (id: number) => void;
  isSaving: boolean;
  onShare: () => void;
}

/** Floats over the recipe's pictures and turns into a white bar with its name further down. */
export function RecipeHeader({ recipe, style, onSave, isSaving, onShare }: RecipeHeaderProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <LinearGradient
      colors={[colors.black + hexAlpha[70], colors.black + hexAlpha[0]]}
      style={[styles.header, { paddingTop: insets.top + 12 }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, style.container]} />
      <Touchable
        aria-label={t('general:GENERAL_BACK')}
        hitSlop={8}
        onPress={goBack}
        style={styles.button}
        testID="back_btn">
        <Icon set="material" name="chevron-left" size={28} />
      </Touchable>
      <View aria-hidden style={styles.title}>
        <Animated.View style={style.title}>
          <Text numberOfLines={1} style={styles.name}>
            {recipe.recipename}
          </Text>
        </Animated.View>
      </View>
      <Touchable
        aria-label={t('general:GENERAL_SHARE')}
        hitSlop={4}
        onPress={onShare}
        style={styles.button}
        testID="recipe_share_btn">
        <Icon set="material" name="share" size={20} />
      </Touchable>
      <RecipeActionSheet
        isSaving={isSaving}
        onGone={goBack}
        onSave={onSave}
        onShare={onShare}
        recipe={recipe}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingBottom: 12,
    pointerEvents: 'box-none',
  },
  ground: { backgroundColor: colors.white, pointerEvents: 'none' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  // On its way up the name comes into the bar, never over the page.
  title: { flex: 1, overflow: 'hidden', pointerEvents: 'none' },
  name: { fontFamily: fonts.lato.bold, fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
