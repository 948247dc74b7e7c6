/*
 * Shows a stream's products as a row of cards that scrolls sideways, or nothing when none are
 * left. Dismissals live in this component's state, together with the text of the list they were
 * made on, and nothing is sent to the server.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { LivestreamProductCard } from '@/components/products/LivestreamProductCard';
import { useRemoval } from '@/hooks/useOneAtATime';
import type { ProductLink } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { styling } from '@/theme';

interface ProductListProps {
  livestreamId: number;
  data: ProductLink[];
  isAudience?: boolean;
  isTourVisible?: boolean;
  disabled?: boolean;
}

/**
 * The products of a stream. Viewers can dismiss each one; when the host changes the products, all
 * show again.
 */
export function ProductList({
  livestreamId,
  data,
  isAudience = false,
  isTourVisible = false,
  disabled = false,
}: ProductListProps) {
  const all = JSON.stringify(data); // the server sends an equal list with each new viewer
  const [left, setLeft] = useState({ of: all, data });
  // Dismissals made on another list are ignored in the same render, without an effect. With three
  // products and one dismissed, two show; when the host adds a fourth, all four show.
  const shown = left.of === all ? left.data : data;
  // Filters what is shown now, so earlier dismissals hold. It compares by identity, so a second
  // product with equal fields stays.
  const remove = useRemoval((product: ProductLink) =>
    setLeft({ of: all, data: shown.filter((one) => one !== product) })
  );
  if (shown.length === 0) return null;
  return (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      scrollEnabled={!isTourVisible}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      testID="ls_product_card_list">
      {shown.map((product, index) => (
        <LivestreamProductCard
          disabled={disabled}
          index={index}
          key={index}
          onRequestView={({ name, link }) =>
            logAnalytics('vm_live_product_click', { livestreamId, name, link })
          }
          product={product}
          {...(isAudience && {
            onRemove: () => remove(product),
          })}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginBottom: 8 },
  row: { gap: styling.gap, paddingHorizontal: styling.margin },
});
