import { useState } from 'react';
import { acceptedChanges } from '@/store/acceptedChanges';
import { usePageData } from '@/store/usePageData';
import { pollUntil } from '@/utils/pollUntil';
import { getAllowedPosition } from './services/getAllowedPosition';
import { OffersService } from './services/OffersService';
import { type Merchant, type Outlet, redeemabilityStatus } from './services/OffersServiceTypes';

const { redeemed } = redeemabilityStatus;
const redemptions = acceptedChanges('partner offers');

const loadMerchant = async (id: string): Promise<Merchant> =>
  OffersService.getMerchant(id, await getAllowedPosition());

/** The partner may show a redemption only some seconds later. Offers that can be used again don't show it at all. */
export const noteRedeemed = (id: string): void =>
  redemptions.note({ id, type: 'changed', fields: { isJustRedeemed: true } });

/** Finds out whether an offer was redeemed, after an answer that doesn't say. */
export async function isShownAsRedeemed(
  merchantId: string,
  offerId: string,
  tries?: number,
): Promise<boolean> {
  const isRedeemed = ({ offers = [] }: Merchant) =>
    offers.some(({ offer_id, redeemability }) => offer_id === offerId && redeemability === redeemed);
  const merchant = await pollUntil(() => loadMerchant(merchantId), isRedeemed, tries);
  return merchant !== undefined && isRedeemed(merchant);
}

/** A partner with its offers and a branch: the one at `place`, until the member chooses another. */
export function useMerchant(id: string, place: string) {
  const { data: merchant, error, reload } = usePageData(loadMerchant, id);
  const [chosenOutlet, setOutlet] = useState<Outlet>();
  const { outlets = [], offers = [] } = merchant ?? {};
  const outlet =
    outlets.find((one) => one.id === chosenOutlet?.id) ??
    outlets.find((one) => one.human_location === place) ??
    outlets[0];
  return {
    merchant,
    offers: redemptions.applyTo(offers.map((offer) => ({ ...offer, id: offer.offer_id }))),
    error,
    outlet,
    setOutlet,
    reload,
  };
}
