/*
 * Loads a product by the id in the route and shows its gallery, texts, price, link and matching
 * recipes. The outer component waits for the record, and the page below it then starts the session
 * and asks for the recipes. One recipe query feeds both the row on the page and the overlay with
 * all of them. The overlay is part of this screen and not a route, so its visibility is state here
 * and the system's back action has to be handled while it is open.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { LoadingPage } from '@/components/states/LoadingPage';
import { LinkedText } from '@/components/text/LinkedText';
import { HorizontalList } from '@/components/tiles/HorizontalList';
import { TileRow } from '@/components/tiles/TileRow';
import { brandPortalProductUrl, brandPortalSellerUrl } from '@/config/addresses';
import { useProduct } from '@/hooks/api/products';
import { useProductRecipes } from '@/hooks/api/recipes';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Product } from '@/models/records';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, coralWords, fonts, radii, styling, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';
import { parseTexts } from '@/utils/parseTexts';
import { windowWidth } from '@/utils/windowSize';

import { ProductRecipesOverlay } from './ProductRecipesOverlay';
import { useRecordSession } from './useRecordSession';

/**
 * Passes on only a loaded product. Until then, and also when it turns out to be missing, the
 * loading page is returned while `useLeaveWhenMissing` deals with the second case.
 */
export function ProductContainer({ route }: ScreenProps<'Product'>) {
  const { t } = useTranslation();
  const { data: product, isMissing } = useProduct(route.params.productId);
  useLeaveWhenMissing(isMissing, t('general:GENERAL_API_ERROR'));
  return product ? <ProductPage product={product} /> : <LoadingPage />;
}

/**
 * Serves as heading of the row and of the overlay, and as `page_section` in the events, so new
 * wording also changes what is logged.
 */
const RECIPES_TITLE = 'Recipes You Can Make';
/**
 * With 7 recipes the row has no "see all" action, with 8 it has one.
 */
const MANY = 8; // from this number on, the recipes have a page of their own

function ProductPage({ product }: { product: Product }) {
  const { t } = useTranslation();
  const { id, name, seller, description, price, currency, link } = product;
  // Called here and not in the container because it needs the loaded product.
  useRecordSession('product', product);
  // The row reads only `data`, while the overlay gets the whole result.
  const recipes = useProductRecipes(id);

  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const recipesPlace = { id, page_name: 'Product', page_section: RECIPES_TITLE };
  const onToggleSeeMore = () => {
    logAnalytics('vm_clicked_see_all', recipesPlace);
    mixpanel.track('product_recipes_see_all', { id, product_name: name });
    onToggleVisibility();
  };
  // The argument `false` closes the overlay whatever its state, where a plain toggle could open
  // it. `isVisible` is passed along as the condition under which the handler applies.
  useSystemBack(() => onToggleVisibility(false), isVisible);

  // The link is trimmed once, so the address that is tracked is the same as the one that is
  // opened. Without a link the button is disabled, and the check also narrows the type for `trim`.
  const learnMore = () => {
    if (!link) return;
    const url = link.trim();
    logAnalytics('vm_product_learn_more', { id });
    mixpanel.track('product_link', { id, URL: url, product_name: name });
    inappOpenUrl(url);
  };
  // `parseTexts` may give no list, in which case an empty one is used for the gallery and the
  // sections. Section titles serve as keys, so they have to differ within a product. The currency
  // goes directly before the price: "$" and 12 give "$12", and without a currency just "12" is
  // shown.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <View style={styles.header}>
        <BackIcon />
        {seller && (
          <>
            <Picture
              fit="contain"
              source={brandPortalSellerUrl + seller.brand_portal_logo_image}
              style={styles.logo}
            />
            <Text numberOfLines={1} style={styles.brand}>
              {seller.name}
            </Text>
          </>
        )}
      </View>
      <ScrollView
        contentContainerStyle={styles.content}
        onScrollBeginDrag={() => logAnalytics('vm_scroll_product', { id })}>
        <Gallery files={parseTexts(product.images) ?? []} />
        <View style={styles.words}>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          {description ? (
            <Text style={styles.text}>
              <LinkedText>{description}</LinkedText>
            </Text>
          ) : null}
          {product.dynamic_sections?.map(({ title, body }) => (
            <ProductSection key={title} lines={parseTexts(body) ?? []} title={title} />
          ))}
          {price ? (
            <Text style={styles.priceLine}>
              Price: <Text style={styles.price}>{`${currency ?? ''}${price}`}</Text>
            </Text>
          ) : null}
          <Button
            disabled={!link}
            onPress={learnMore}
            title={t('brandPortal:BRAND_PORTAL_LEARN_MORE')}
          />
        </View>
        <HorizontalList
          data={recipes.data}
          onPressSeeAll={recipes.data.length >= MANY ? onToggleSeeMore : undefined}
          onScrollBeginDrag={() => logAnalytics('vm_scroll_product_recipes', { id })}
          pageName="Product"
          title={RECIPES_TITLE}
        />
      </ScrollView>
      {isVisible && (
        <ProductRecipesOverlay
          onBack={onToggleSeeMore}
          onScrollBeginDrag={() => logAnalytics('vm_see_all_scroll', recipesPlace)}
          recipes={recipes}
          title={RECIPES_TITLE}
        />
      )}
    </SafeAreaView>
  );
}

function Gallery({ files }: { files: string[] }) {
  // Empty names go first, so that ["a.png", ""] gives one tile and [""] gives no row at all, not
  // an empty one. `TileRow` works with records that have an `id`, which is why each file name is
  // wrapped in one and taken out again for the picture.
  const pictures = files.filter(Boolean);
  if (pictures.length === 0) return null;
  return (
    <TileRow
      data={pictures.map((id) => ({ id }))}
      renderTile={({ id: file }) => (
        <Picture fit="contain" source={brandPortalProductUrl + file} style={styles.picture} />
      )}
    />
  );
}

/** Several lines are shown as a list. */
const ProductSection = ({ title, lines }: { title: string; lines: string[] }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.sectionTitle}>
      {title}
    </Text>
    {lines.map((line, index) => (
      <Text key={index} style={styles.text}>
        <LinkedText>{lines.length > 1 ? `-${line}` : line}</LinkedText>
      </Text>
    ))}
  </View>
);

/**
 * The pictures are squares of 84% of the window's width: 336 at a width of 400, which leaves 64
 * beside them. `price` sets only font and colour, as a nested `Text` inherits the rest from the
 * line around it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: styling.margin,
  },
  logo: { width: 40, height: 40, borderRadius: radii.round },
  brand: { ...textStyles.title, flex: 1 },
  content: { paddingVertical: 12 },
  picture: { width: windowWidth * 0.84, height: windowWidth * 0.84, borderRadius: radii.card },
  words: { gap: 14, padding: styling.margin },
  name: textStyles.heading,
  text: { ...textStyles.reading, color: colors.gray_2 },
  section: { gap: 4 },
  sectionTitle: textStyles.title,
  priceLine: { ...textStyles.title, textAlign: 'center' },
  price: { fontFamily: fonts.lato.bold, color: coralWords },
});
