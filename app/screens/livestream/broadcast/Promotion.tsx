import { useState } from 'react';

import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { DoneBar } from '@/components/submission/DoneBar';
import { useLivestreamEdit } from '@/hooks/api/livestreamPlanning';
import type { Livestream, ProductLink } from '@/models/records';
import { productsOf } from '@/utils/livestreamProducts';

import { isComplete } from '../productEdits';
import { PromoList } from './PromoList';

interface PromotionProps {
  stream: Pick<Livestream, 'id' | 'products'>;
  isVisible: boolean;
  onToggleVisibility: CloseOverlay;
}

/** Changes what a stream promotes, before it and during it. What isn't saved is kept while the sheet is closed. */
export function Promotion({ stream, isVisible, onToggleVisibility }: PromotionProps) {
  const { id, products } = stream;
  const [saved, setSaved] = useState({ products, list: productsOf(stream) });
  const [list, setList] = useState(saved.list);
  const [sent, setSent] = useState<ProductLink[]>();
  if (saved.products !== products) {
    const now = productsOf(stream);
    setSaved({ products, list: now });
    // What was typed during the request wasn't saved, and must not be lost.
    if (list === sent || products !== JSON.stringify(sent)) setList(now);
  }
  const { onSave, isLoading } = useLivestreamEdit(id, () => onToggleVisibility(false));
  return (
    <>
      <PromoList
        disabled={list === saved.list || !list.every(isComplete)}
        isLoading={isLoading}
        isVisible={isVisible}
        onChange={setList}
        onClose={onToggleVisibility}
        onSave={() => {
          setSent(list);
          void onSave({ products: JSON.stringify(list) });
        }}
        value={list}
      />
      <DoneBar />
    </>
  );
}
