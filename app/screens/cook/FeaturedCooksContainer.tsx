/*
 * Shows all featured cooks in a two-column list under a header with a share button. The list takes
 * the result of the same hook as the row on the cook tab, here as a whole, so that `PagedList` can
 * handle loading, empty and further states itself. Taps on a card and on the share button are
 * logged before they take effect.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ShareButton } from '@/components/header/ShareButton';
import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { ImageCard } from '@/components/tiles/ImageCard';
import { useFeaturedCreatorsFetch } from '@/hooks/api/featuredCooks';
import { useSystemShare } from '@/hooks/useSystemShare';
import { useTranslation } from '@/i18n';
import { openProfile } from '@/routing/openProfile';
import { featuredCooksLink } from '@/routing/shareLinks';
import { logAnalytics } from '@/services/analytics';
import { colors, styling } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';

const page = 'Featured Cooks'; // for analytics

/** All featured cooks. */
export function FeaturedCooksContainer() {
  const { t } = useTranslation();
  // The link is the same for everyone, so sharing doesn't depend on the list having loaded.
  // `isPreparing` is shown on the share button.
  const { onShare, isPreparing } = useSystemShare(
    featuredCooksLink,
    'I just found this nice Featured Creators section on Vemora!'
  );
  const share = () => {
    logAnalytics('vm_share_featured_cooks');
    onShare();
  };
  // The card calls this with its own id, so one function serves all cards. Both `from` and
  // `section` carry the page name here, unlike in the row on the cook tab.
  const open = (id: number) => {
    logAnalytics('vm_click_featured_cooks', { id, from: page, section: page });
    openProfile(id);
  };
  // The fetch hook is called inside the JSX below. That works because this component has no early
  // return, so it runs on each render; adding a condition around the list would break the order of
  // hooks.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isBack
        isRight
        renderRightIcon={() => <ShareButton isLoading={isPreparing} onPress={share} />}
        title={t('cook:COOK_FEATURED_CREATORS')}
      />
      <PagedList
        columnWrapperStyle={styles.row}
        empty={{ text: t('search:SEARCH_EMPTY') }}
        list={useFeaturedCreatorsFetch()}
        loading={<TilePlaceholders />}
        numColumns={2}
        onScrollBeginDrag={() => logAnalytics('vm_scroll_featured_cooks')}
        renderItem={({ item: { id, name, avatar } }) => (
          <ImageCard
            id={id}
            image={avatar ? namedTransformation(avatar, 'n_image_list_thumbnail').uri : ''}
            name={name}
            onPress={open}
            width={styling.verticalRecipeCard.width}
          />
        )}
      />
    </SafeAreaView>
  );
}

/**
 * The cards have a fixed width, so `space-between` pushes two of them to the margins; a single
 * card in the last row stays on the left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  row: { justifyContent: 'space-between', paddingHorizontal: styling.gridMargin },
});
