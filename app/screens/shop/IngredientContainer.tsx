/*
 * Loads one ingredient by the id in the route and shows its pictures, details, order button and
 * recipes. The outer component deals with loading and a missing record, so the view below it
 * always has a complete ingredient to work with. From there control leaves in two ways: the order
 * button passes the whole record on to the redirect page, and a recipe tile opens that recipe by
 * id. Both log an analytics event first.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { PageDots } from '@/components/paging/PageDots';
import { Pager } from '@/components/paging/Pager';
import { LoadingPage } from '@/components/states/LoadingPage';
import { ingredientsUrl, publishersUrl } from '@/config/addresses';
import { useIngredient } from '@/hooks/api/products';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import type { Ingredient } from '@/models/records';
import { push } from '@/routing/navigate';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { filterDuplicateRecipes } from '@/utils/filterDuplicateRecipes';

import { PrimaryButton } from './PrimaryButton';
import { ProductRecipes } from './ProductRecipes';

/** An ingredient that a seller offers. */
export function IngredientContainer({ route }: ScreenProps<'Ingredient'>) {
  const { t } = useTranslation();
  // `ingredient` is undefined until a record has arrived, and `isMissing` tells the case in which
  // there is none to wait for.
  const { data: ingredient, isMissing } = useIngredient(route.params.ingredientId);
  // This has to stay above the return and outside a condition, as React needs the same hooks in
  // each render. While there is no record the loading page is returned, also when `isMissing` is
  // set.
  useLeaveWhenMissing(isMissing, t('toast:TOAST_FAILED_INGREDIENT_RECIPES_LOAD'));
  return ingredient ? <IngredientView ingredient={ingredient} /> : <LoadingPage />;
}

/**
 * Receives a loaded ingredient, so only its optional parts need checks here. The seller is one of
 * them, which is why it is read with `?.` throughout.
 */
function IngredientView({ ingredient }: { ingredient: Ingredient }) {
  const { id, name, seller, image, nutrition_image } = ingredient;
  // The next page gets the whole record as a parameter and reads the seller, coupon code and link
  // from it, without a request of its own.
  const order = () => {
    logAnalytics('vm_ingredient_clicked_buy', {
      ingredientId: id,
      ingredientName: name,
      sellerName: seller?.name ?? '',
    });
    push('IngredientRedirect', { ingredient });
  };
  // The event carries the ingredient from which the recipe was opened, while the route needs only
  // the recipe's id.
  const openRecipe = (recipeId: number) => {
    const params = { recipe: recipeId, ingredientId: id, ingredientName: name, from: 'ingredient' };
    logAnalytics('vm_recipe_clicked', params);
    push('Recipe', { recipeId });
  };
  // The file names are filtered before they reach the pager, so no page is built from a missing
  // name. With a product image but no nutrition image the list has one entry, and the dots are
  // left out as well. Recipes pass through `filterDuplicateRecipes` on their way to the tiles.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <View style={styles.header}>
        <BackIcon color={colors.red_1} size={40} />
        {seller?.picture ? (
          <Picture source={publishersUrl + seller.picture} style={styles.seller} />
        ) : null}
        <Text numberOfLines={1} role="heading" style={styles.sellerName}>
          {seller?.name}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Pictures
          files={[image, nutrition_image].filter((file): file is string => Boolean(file))}
        />
        <IngredientDetails {...ingredient} />
        <PrimaryButton onPress={order} title="Order on Website" />
        <ProductRecipes
          onPressRecipe={openRecipe}
          recipes={filterDuplicateRecipes(ingredient.recipes)}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Shared by the pager, each picture and the minimum height of the block around them, so these stay
 * in step.
 */
const PICTURE_HEIGHT = 300;

/** The product, then what is in it. */
function Pictures({ files }: { files: string[] }) {
  // Read with the hook and not once at load, so that a page keeps the full window width after a
  // rotation.
  const { width } = useWindowDimensions();
  // A zero-based index that the pager reports through `onTurn`. It only moves the dots; the pager
  // is not steered by it.
  const [page, setPage] = useState(0);
  return (
    <View style={styles.pictures}>
      <Pager
        height={PICTURE_HEIGHT}
        onTurn={setPage}
        pages={files}
        renderPage={(file) => (
          <Picture
            fit="contain"
            source={ingredientsUrl + file}
            style={{ width, height: PICTURE_HEIGHT, backgroundColor: colors.white }}
          />
        )}
      />
      {files.length > 1 && <PageDots count={files.length} current={page} />}
    </View>
  );
}

function IngredientDetails({ name, weight, price, seller }: Ingredient) {
  // The empty object stands in for a missing seller: all three fields are then undefined and the
  // coupon and delivery lines disappear. The percentage sits inside the coupon block, so it shows
  // only together with a code. The conditions end in `null` and do not use `&&`, because an empty
  // string or a 0 would otherwise be rendered outside a `Text`, which React Native does not allow.
  // A weight is joined to the name: "Rice" and "500 g" give "Rice, 500 g".
  const { discount_code: code, discount_percentage, delivery_time } = seller ?? {};
  return (
    <View style={styles.details}>
      <Text style={styles.name}>{weight ? `${name}, ${weight}` : name}</Text>
      {price ? <Text style={styles.price}>{price}</Text> : null}
      {code ? (
        <View style={styles.line}>
          <Text style={styles.text}>
            Coupon code: <Text style={styles.bold}>{code}</Text>
          </Text>
          {discount_percentage ? (
            <Text style={styles.discount}>{`${discount_percentage}% OFF`}</Text>
          ) : null}
        </View>
      ) : null}
      {delivery_time ? (
        <Text style={styles.text}>
          Free Delivery: <Text style={styles.bold}>{delivery_time}</Text>
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The alpha value is appended to the colour as text, so `colors.black` has to be a hex colour
 * without an alpha part. `overflow: 'hidden'` on `discount` clips its background to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: styling.margin,
  },
  seller: { width: 40, height: 40, borderRadius: radii.round },
  sellerName: {
    ...textStyles.heading,
    flex: 1,
    fontStyle: 'italic',
    textTransform: 'capitalize',
  },
  content: { gap: 20, paddingBottom: 32 },
  pictures: { gap: 8, minHeight: PICTURE_HEIGHT },
  details: {
    gap: 6,
    marginHorizontal: styling.margin,
    padding: 16,
    borderRadius: radii.card,
    backgroundColor: colors.black + hexAlpha[75],
  },
  name: { ...textStyles.title, color: colors.white },
  price: { ...textStyles.title, color: colors.green_4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  text: { ...textStyles.reading, color: colors.white },
  bold: { fontFamily: fonts.lato.bold, color: colors.white },
  discount: {
    ...textStyles.small,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: radii.card,
    overflow: 'hidden',
    fontFamily: fonts.lato.bold,
    backgroundColor: colors.red_17,
    color: colors.white,
  },
});
