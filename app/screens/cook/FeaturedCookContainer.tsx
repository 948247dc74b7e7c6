/*
 * Loads a featured cook by the id in the route, and then that cook's recipes, and hands both to
 * the shared recipe grid page. The cook's picture, names and link become the header of the grid,
 * so they scroll with it. Until the cook is there, the page shows either a loading state or a
 * failure with a retry.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FailedPage } from '@/components/states/FailedPage';
import { LoadingPage } from '@/components/states/LoadingPage';
import { chefsUrl } from '@/config/addresses';
import { useFeaturedCook, useFeaturedCookRecipes } from '@/hooks/api/featuredCooks';
import type { FeaturedCook } from '@/models/records';
import type { ScreenProps } from '@/routing/routes';
import { cookName, getDeeplinkParamsFeaturedCook } from '@/routing/shareLinks';
import { logAnalytics } from '@/services/analytics';
import { coralWords, fonts, radii, styling, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

import { RecipeGridPage } from './RecipeGridPage';

/** A featured cook with their recipes. */
export function FeaturedCookContainer({ route }: ScreenProps<'Featured Cook'>) {
  const { chefId, data: known } = route.params;
  // Whatever the route already carries of the cook goes to the hook together with the id.
  const { data: cook, isMissing, refetch } = useFeaturedCook(chefId, known);
  // Called before the early returns, with a cook that may still be undefined, because hooks must
  // run in the same order on each render.
  const list = useFeaturedCookRecipes(cook);
  // Has to come before the check below: a missing cook is also an absent one, and would otherwise
  // show the loading page with no way to retry.
  if (isMissing) return <FailedPage onRetry={refetch} />;
  if (!cook) return <LoadingPage />;
  return (
    <RecipeGridPage
      ListHeaderComponent={<Introduction cook={cook} />}
      link={getDeeplinkParamsFeaturedCook(cook)}
      list={list}
      message="I just found this nice Featured Creator section on Vemora!"
      onShare={() => logAnalytics('vm_share_featured_cook', { id: cook.id })}
      pageName="Featured Cook"
      pageSection="Featured Cook"
      title={cookName(cook)}
    />
  );
}

function Introduction({ cook: { image, recipe_publisher: publisher } }: { cook: FeaturedCook }) {
  // A cook without a publisher gives three undefined fields here instead of throwing; the real
  // name and the link are then left out.
  const { real_name, name, softlink } = publisher ?? {};
  const open = () => {
    logAnalytics('vm_featured_cook_open_link');
    if (softlink) inappOpenUrl(softlink);
  };
  // `image &&` passes an absent or empty image on as it is, so the address prefix is never used
  // alone as a picture.
  return (
    <View style={styles.row}>
      <Picture source={image && chefsUrl + image} style={styles.picture} />
      <View style={styles.texts}>
        {real_name ? <Text style={styles.name}>{real_name}</Text> : null}
        <Text style={textStyles.text}>{name}</Text>
        {softlink ? (
          <Text numberOfLines={2} onPress={open} role="link" style={styles.link}>
            {softlink}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: styling.margin,
    paddingTop: 16,
  },
  picture: { width: '23%', aspectRatio: 1, borderRadius: radii.card },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  name: textStyles.title,
  link: { ...textStyles.text, fontFamily: fonts.lato.bold, color: coralWords },
});
