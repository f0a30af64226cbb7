import { type ReactNode, useRef, useState } from 'react';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import type { AddedProduct } from '../components/AddedSheet';
import { useAdded } from '../hooks/useAdded';
import { AddToBasketModal } from '../quickAdd/AddToBasketModal';
import { type OfferedProduct, type PromotionRow, rowOfPromotion } from './promotionProducts';

const list = { listId: '', listName: '', listType: GACustomDimensionKey.pdpReco, listQuery: '' };

/**
 * The sheet after an add. It opens at once, and products of an offer join it when they arrive. Adding one of those
 * brings the sheet back, with a note about the offer.
 */
export function useAddedSheet(...about: Parameters<typeof useAdded>) {
  const sheet = useAdded(...about);
  const [offer, setOffer] = useState<PromotionRow>();
  const [taken, setTaken] = useState<PromotionRow>();
  const [wanted, setWanted] = useState<OfferedProduct>();
  const latest = useRef<PotentialPromotion>(undefined);

  async function showPromotion(promotion: PotentialPromotion): Promise<void> {
    const row = await rowOfPromotion(promotion);
    if (latest.current === promotion) setOffer(row);
  }
  function show(products: readonly AddedProduct[], promotion?: PotentialPromotion): void {
    latest.current = promotion;
    setTaken(undefined);
    setOffer(undefined);
    sheet.show(products);
    if (promotion) showPromotion(promotion);
  }

  const choices: ReactNode = wanted && (
    <AddToBasketModal
      key={wanted.code}
      product={wanted.listed}
      list={list}
      showNotice={(added) => {
        show([added]);
        setTaken(offer);
      }}
      onClose={() => setWanted((now) => (now === wanted ? undefined : now))}
    />
  );
  return {
    ...sheet,
    offer,
    taken,
    show,
    /** Colour and size of an offer's product, where there is a choice. */
    choices,
    add(product: OfferedProduct): void {
      sheet.close();
      setWanted(product);
    },
  };
}
