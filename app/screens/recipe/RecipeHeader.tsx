/*
 * Draws the bar at the top of the recipe page: back, name, share and the action sheet. Two
 * background layers lie beneath the buttons, a dark gradient and a white ground, and the opacities
 * in the style prop fade from one to the other as the page scrolls. Saving and sharing are
 * callbacks from the page, while going back is handled here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { RecipeActionSheet } from '@/components/recipe/RecipeActionSheet';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, hexAlpha, styling, textStyles } from '@/theme';

import type { HeaderStyle } from './useRecipePageAnimation';

interface RecipeHeaderProps {
  /**
   * The bar itself reads just recipename; the whole object is passed on to RecipeActionSheet.
   */
  recipe: Pick<Recipe, 'id' | 'recipename' | 'publisher' | 'is_favorite'>;
  /**
   * Animated opacities and an offset tied to the scroll position. In a window 800 high the shade
   * is gone at 200, the white ground starts at 264, and the name fades in from 480 to 560.
   */
  style: HeaderStyle;
  onSave: () => void;
  isSaving: boolean;
  onShare: () => void;
}

/** Floats over the recipe's pictures and turns into a white bar with its name further down. */
export function RecipeHeader({ recipe, style, onSave, isSaving, onShare }: RecipeHeaderProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const goBack = useGoBack();
  // The absolute layers come first so that the buttons and name are drawn over them. An inset of
  // 47 gives a top padding of 59, which keeps the buttons below the status bar.
  return (
    <View style={[styles.header, { paddingTop: insets.top + 12 }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, style.shade]}>
        <LinearGradient
          colors={[colors.black + hexAlpha[70], colors.black + hexAlpha[0]]}
          style={styles.fill}
        />
      </Animated.View>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.ground, styles.white, style.container]}
      />
      <IconButton
        disc={colors.white}
        icon={{ set: 'material', name: 'chevron-left' }}
        label={t('general:GENERAL_BACK')}
        onPress={goBack}
        size={28}
        testID="back_btn"
      />
      <View aria-hidden style={styles.title}>
        <Animated.View style={style.title}>
          <Text numberOfLines={1} style={styles.name}>
            {recipe.recipename}
          </Text>
        </Animated.View>
      </View>
      <IconButton
        disc={colors.white}
        icon={{ set: 'material', name: 'share' }}
        label={t('general:GENERAL_SHARE')}
        onPress={onShare}
        size={20}
        testID="recipe_share_btn"
      />
      <RecipeActionSheet
        isSaving={isSaving}
        onGone={goBack}
        onSave={onSave}
        onShare={onShare}
        recipe={recipe}
      />
    </View>
  );
}

/**
 * With box-none the bar takes no touches itself, so swipes between the buttons reach the pictures
 * underneath. The grounds and the title opt out of touches altogether.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: styling.margin - 2, // a button's disc begins at the margin
    paddingBottom: 12,
    pointerEvents: 'box-none',
  },
  ground: { pointerEvents: 'none' },
  white: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_24,
    backgroundColor: colors.white,
  },
  fill: { flex: 1 },
  title: { flex: 1, pointerEvents: 'none' },
  name: { ...textStyles.title, textAlign: 'center' },
});
