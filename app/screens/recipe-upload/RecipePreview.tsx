import { useEffect, useState, type ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Avatar } from '@/components/controls/Avatar';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { RecipeChallengeChip } from '@/components/recipe/RecipeChallengeChip';
import { RecipeIngredients } from '@/components/recipe/RecipeIngredients';
import { RecipeTags } from '@/components/recipe/RecipeTags';
import { RecipeTimeRow } from '@/components/recipe/RecipeTimeRow';
import { Steps } from '@/components/recipe/Steps';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { brandPortalSellerUrl } from '@/config/addresses';
import { priceRange } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { RecipeFormValues } from '@/models/forms';
import type { Seller } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { useAppSelector } from '@/store';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { countWrittenParts, FORM_PARTS } from '@/utils/recipeForm';
import { parseRecipeIngredients } from '@/utils/recipeIngredients';

import { RecipePreviewMedia } from './RecipePreviewMedia';
import { WizardHeader } from './WizardHeader';

interface PreviewPageProps {
  onClose: CloseOverlay;
  onSave: () => void;
  onSubmit: () => void;
}

interface RecipePreviewProps extends PreviewPageProps {
  isVisible: boolean;
  children: ReactNode; // what opens above it
}

/** The recipe as others will see it, and the button that publishes it. */
export function RecipePreview({ isVisible, children, ...props }: RecipePreviewProps) {
  useEffect(() => mixpanel.track('recipe_preview_page'), []);
  return (
    <FocusOverlay
      animationType="slide"
      fullScreen
      onClose={props.onClose}
      onRequestClose={props.onClose}
      overlayStyle={styles.screen}
      showOverlay={isVisible}>
      <PreviewPage {...props} />
      {children}
    </FocusOverlay>
  );
}

function PreviewPage({ onClose, onSave, onSubmit }: PreviewPageProps) {
  const { t } = useTranslation();
  const { getValues } = useFormContext<RecipeFormValues>();
  const [recipe] = useState(() => ({ ...getValues() }));
  const [servings, setServings] = useState(recipe.servings);
  const ingredients = parseRecipeIngredients(recipe.ingredients).map(
    ({ name, section, quantity, serving, comment }, id) => ({
      id,
      name,
      category_id: null,
      products: [],
      pivot: { section, quantity: String(quantity), serving, comment },
    })
  );
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <WizardHeader
        action={t('recipeUpload:RECIPE_SUBMIT')}
        disabled={countWrittenParts(recipe) < FORM_PARTS || ingredients.length === 0}
        onAction={onSubmit}
        onBack={() => onClose(false)}
        onSave={onSave}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Text style={styles.tip}>
          {t('recipeUpload:RECIPE_PREVIEW_SUBMISSION')}
          <Text style={styles.bold}>{`"${recipe.recipename}"`}</Text>
        </Text>
        <RecipePreviewMedia
          cover={recipe.video_thumbnail}
          photos={recipe.images}
          video={recipe.video?.uri}
        />
        <View style={styles.overview}>
          <Text role="heading" style={styles.name}>
            {recipe.recipename || t('recipeUpload:RECIPE_EMPTY_NAME')}
          </Text>
          <RecipeTimeRow recipe={{ ...recipe, total_time: recipe.preptime + recipe.cookingtime }} />
          <Creator price={recipe.price} />
          <CollapsibleText
            fontSize={16}
            lineHeight={24}
            linesWithSwitch={3}
            message={recipe.description || t('recipeUpload:RECIPE_EMPTY_DESCRIPTION')}
          />
          {recipe.challenge && (
            <RecipeChallengeChip challengeId={0} hashtag={recipe.challenge.hashtag} />
          )}
          {recipe.sellers.length > 0 && <Brands sellers={recipe.sellers} />}
        </View>
        <RecipeIngredients
          adjustServing={(isLess) => setServings(Math.max(1, servings + (isLess ? -1 : 1)))}
          ingredients={ingredients}
          originalServings={recipe.servings}
          servings={servings}
        />
        <Steps steps={recipe.instructions} />
        <RecipeTags recipe={recipe} />
      </ScrollView>
    </SafeAreaView>
  );
}

function Creator({ price }: Pick<RecipeFormValues, 'price'>) {
  const { t } = useTranslation();
  const { name, avatar } = useAppSelector(({ authentication }) => authentication.profileData);
  const level = Object.entries(priceRange).find(([key]) => Number(key) === price)?.[1];
  return (
    <View style={styles.row}>
      <Avatar size={48} source={avatar} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.creator}>
          {name}
        </Text>
        <Text style={styles.quiet}>{t('recipe:RECIPE_CREATOR')}</Text>
      </View>
      {level && (
        <Text style={styles.bold}>
          {level.count} ({t(level.translation)})
        </Text>
      )}
    </View>
  );
}

function Brands({ sellers }: { sellers: readonly Seller[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text style={styles.quiet}>{t('recipeUpload:RECIPE_UPLOAD_BRAND')}</Text>
      <ScrollView contentContainerStyle={styles.logos} horizontal>
        {sellers.map(({ id, name, brand_portal_logo_image }) => (
          <Picture
            fit="contain"
            key={id}
            label={name}
            source={brandPortalSellerUrl + brand_portal_logo_image}
            style={styles.logo}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { paddingBottom: 40 },
  tip: {
    ...textStyles.text,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
    backgroundColor: colors.yellow_6,
  },
  bold: { fontFamily: fonts.lato.bold },
  overview: { gap: 18, paddingHorizontal: styling.margin, paddingTop: 24 },
  name: { ...textStyles.display, color: colors.black_1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
  words: { flex: 1, gap: 2 },
  creator: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  quiet: { color: colors.gray_11 },
  logos: { gap: 14 },
  logo: {
    width: 40,
    height: 40,
    borderRadius: radii.card,
    backgroundColor: colors.transparent,
  },
});
