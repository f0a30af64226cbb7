import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Denominations } from '../models/Denominations';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

/** The amounts that a design comes in; nothing while they are on their way. Those of the first come with the card. */
export function useAmounts(product: GiftCardProductDetail, design: string) {
  const dispatch = useDispatch();
  const loaded = useSelector(GiftCardSelector.giftCardDenominations);
  const error = useSelector(GiftCardSelector.giftCardDenominationError);
  const [asked, setAsked] = useState<string>();
  const isKnown = asked === undefined && design === product.egiftCardSkinCode;

  const ask = useRef((_productCode: string) => {});
  ask.current = (productCode) => {
    setAsked(productCode);
    dispatch(GiftCardActions.fetchGiftCardDenominations({ productCode }));
  };
  useEffect(() => {
    if (!isKnown) ask.current(design);
  }, [design, isKnown]);

  const amounts: Denominations[] | null = isKnown ? product.denominations : asked === design ? loaded : null;
  return { amounts, error: isKnown ? '' : error, retry: () => ask.current(design) };
}
