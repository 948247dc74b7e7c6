/*
 * Shows one brand's page: a header with logo and share button above a two-column list of products,
 * whose own header carries cover, description and recipes. The outer component waits for the
 * brand, and the inner one mounts only when there is one, so its hooks can rely on a record.
 * Presses on the logo and on a picture cover end in the same openSite, after each has logged its
 * own event.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ShareButton } from '@/components/header/ShareButton';
import { LoadingPage } from '@/components/states/LoadingPage';
import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { useBrand } from '@/hooks/api/brands';
import { useProducts } from '@/hooks/api/products';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useSystemShare } from '@/hooks/useSystemShare';
import { useTranslation } from '@/i18n';
import type { Seller } from '@/models/records';
import { openUrl } from '@/platform/openUrl';
import type { ScreenProps } from '@/routing/routes';
import { getDeeplinkParamsBrand } from '@/routing/shareLinks';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { colors, styling } from '@/theme';
import { isWebAddress } from '@/utils/webAddress';

import { BrandLogo } from './BrandLogo';
import { BrandPortalListHeader } from './BrandPortalListHeader';
import { BrandProductTile } from './BrandProductTile';
import { useRecordSession } from './useRecordSession';

export function BrandPortalContainer({ route }: ScreenProps<'BrandPortal'>) {
  const { t } = useTranslation();
  const { sellerId, data } = route.params;
  // BrandsContainer already passes the whole brand as data, while other routes may bring just the
  // id. LoadingPage shows for as long as useBrand returns no brand.
  const { data: brand, isMissing } = useBrand(sellerId, data);
  // Stands before the return because a hook has to run on every render, with or without a brand.
  useLeaveWhenMissing(isMissing, t('general:GENERAL_API_ERROR'));
  return brand ? <BrandPortal brand={brand} /> : <LoadingPage />;
}

/** A brand: what it says about itself, what is cooked with it, and its products. */
function BrandPortal({ brand }: { brand: Seller }) {
  const { t } = useTranslation();
  const { id, name, brand_portal_logo_image: logo, brand_link } = brand;
  useRecordSession('brand', brand);
  // The empty list makes this count once per mount and not once per render. It sits in the inner
  // component, so a page that never got its brand isn't counted as a view.
  useEffect(() => logAnalytics('vm_brand_portal_views'), []);

  const { onShare, isPreparing } = useSystemShare(
    getDeeplinkParamsBrand(brand),
    t('brandPortal:BRAND_PORTAL_SHARE_COPY')
  );
  // Logs before sharing, so the events count presses on the button and not completed shares.
  const share = () => {
    logAnalytics('vm_share', { page_name: 'BrandPortal', page_section: 'BrandPortal' });
    mixpanel.track('brand_share', { id, brand_name: name });
    onShare();
  };
  // Also handed to BrandPortalListHeader for its cover. Spaces around the link are cut off before
  // the check. If isWebAddress rejects the link, the press does nothing and neither link-out event
  // is logged, though the event of the logo or cover already is. An opening that fails shows a
  // message.
  const openSite = () => {
    const url = brand_link?.trim() ?? '';
    if (!isWebAddress(url)) return;
    logAnalytics('vm_product_linkout', { id });
    mixpanel.track('brand_site_open', { id, URL: url, brand_name: name });
    openUrl(url).catch(() => showFailure(t('toast:TOAST_FAILED_WEBSITE_OPEN')));
  };
  // useProducts is a hook called inside the JSX. That works because it runs on every render, so it
  // must not slip behind a condition or an early return.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        centerComponent={
          <BrandLogo
            file={logo}
            name={name}
            onPress={() => {
              logAnalytics('vm_portal_brand_logo', { id });
              openSite();
            }}
          />
        }
        isBack
        isRight
        renderRightIcon={() => <ShareButton isLoading={isPreparing} onPress={share} />}
      />
      <PagedList
        ListHeaderComponent={<BrandPortalListHeader brand={brand} openSite={openSite} />}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        empty={{ text: t('recipe:NOTHING_WRITTEN'), showImage: false }}
        list={useProducts(id)}
        loading={<TilePlaceholders />}
        numColumns={2}
        onScrollBeginDrag={() => logAnalytics('vm_scroll_portal', { id })}
        renderItem={({ item }) => <BrandProductTile product={item} sellerId={id} />}
      />
    </SafeAreaView>
  );
}

/**
 * BrandProductTile is 48% wide, so space-between leaves 4% of the row between two tiles, and a
 * lone last tile stays at the start.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 32 },
  row: {
    justifyContent: 'space-between',
    marginBottom: styling.margin,
    paddingHorizontal: styling.margin,
  },
});
