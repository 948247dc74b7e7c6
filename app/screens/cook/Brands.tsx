/*
 * Shows up to eight brands as a row of cards under a title. The loaded list is cut first, and the
 * cut list feeds the row, the link to all brands and the lookup after a press.
 */
import { View } from 'react-native';

import { ImageCard } from '@/components/tiles/ImageCard';
import { ListTitle } from '@/components/tiles/ListTitle';
import { useBrandsFetching } from '@/hooks/api/brands';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { getBrandImageDisplay } from '@/utils/brandImage';

import { CardRow } from './CardRow';

const SHOWN = 8;

export function Brands() {
  const { data, isLoading } = useBrandsFetching();
  const brands = data.slice(0, SHOWN);
  const open = (id: number) => {
    // The card hands over just its id, so the brand is looked up for its name and for the data of
    // the next page. If it is not found, that page gets the id alone.
    const brand = brands.find((one) => one.id === id);
    logAnalytics('vm_brand_clicked', { id, from: 'Recommended', section: 'Brands' });
    mixpanel.track('brand_detail_page', { id });
    mixpanel.track('brand_card_press', { id, brand_name: brand?.name ?? '' });
    push('BrandPortal', { sellerId: id, ...(brand && { data: brand }) });
  };
  const openAll = () => {
    logAnalytics('vm_listing_brands', { from: 'Recommended', section: 'Brands' });
    mixpanel.track('brand_cards_seeall');
    push('Brands');
  };
  if (!isLoading && brands.length === 0) return null;
  // A full row of 8 suggests that there are more brands, so only then is there a link to all of
  // them; 7 have none.
  return (
    <View style={{ paddingTop: 24 }}>
      <ListTitle onPressSeeAll={brands.length === SHOWN ? openAll : undefined} title="Brands" />
      <CardRow
        data={brands}
        isLoading={isLoading}
        onMomentumScrollEnd={() =>
          logAnalytics('vm_horizontal_brands_scroll', { from: 'Recommended', section: 'Brands' })
        }
        renderTile={({ id, name, brand_portal_image: cover, brand_portal_logo_image: logo }) => (
          <ImageCard id={id} image={getBrandImageDisplay(cover, logo)} name={name} onPress={open} />
        )}
      />
    </View>
  );
}
