/*
 * Shows product cards in a horizontal strip and logs an analytics event when a card requests its
 * product's view. The cards are keyed by position, so two products with the same name and link
 * don't clash.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { LivestreamProductCard } from '@/components/products/LivestreamProductCard';
import type { ProductLink } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { styling } from '@/theme';

interface ProductListProps {
  livestreamId: number;
  data: ProductLink[];
  isAudience?: boolean;
  /**
   * Stops the strip from scrolling, so the cards stay in place during the tour.
   */
  isTourVisible?: boolean;
  disabled?: boolean;
}

/** The products of a stream side by side. */
export const ProductList = ({
  livestreamId,
  data,
  isTourVisible = false,
  disabled = false,
}: ProductListProps) => (
  <ScrollView
    contentContainerStyle={styles.row}
    horizontal
    scrollEnabled={!isTourVisible}
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    testID="ls_product_card_list">
    {data.map((product, index) => (
      <LivestreamProductCard
        disabled={disabled}
        index={index}
        key={index}
        onRequestView={({ name, link }) =>
          logAnalytics('vm_live_product_click', { livestreamId, name, link })
        }
        product={product}
      />
    ))}
  </ScrollView>
);

/**
 * A ScrollView grows by default; flexGrow 0 keeps the strip as high as its cards.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginBottom: 8 },
  row: { gap: styling.gap, paddingHorizontal: styling.margin },
});
