/*
 * Shows one page of products as a feed carousel, logs when a sideways scroll ends and leads to the
 * full How To Use page. While the hook has no products, Carousel draws nothing.
 */
import { ProductCard } from '@/components/tiles/ProductCard';
import { useHowToUseCarousel } from '@/hooks/api/carousels';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';

import { Carousel } from './Carousel';

/** Products of partner brands, with how to cook with them. */
export function HowToUse({ page }: { page: number }) {
  const { t } = useTranslation();
  return (
    <Carousel
      onScrollEnd={() => logAnalytics('vm_how_to_use_scroll')}
      onSeeAll={() => push('How To Use')}
      records={useHowToUseCarousel(page)}
      renderTile={(product) => <ProductCard product={product} />}
      title={t('feed:FEED_HOW_TO_USE')}
    />
  );
}
