import { isLargeItem } from '@/features/cart/models/entrySections';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { HomeSelector } from '@/features/home/state/HomeSelector';
import { useFocusedSelector } from '../hooks/useFocusedSelector';
import { type DeliveryTerms, termsOf } from './DeliveryTerms';

export function useDeliveryTerms(): DeliveryTerms[] {
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const parcels = useFocusedSelector(CartSelector.getFreeDelivery);
  const parcelCharge = useFocusedSelector(HomeSelector.getNonGDMSShipingPrice);
  const threshold = useFocusedSelector(HomeSelector.getGDMSThreshold);
  const charge = useFocusedSelector(HomeSelector.getGDMSShipingPrice);
  const isFurnitureFree = useFocusedSelector(CartSelector.isFurnitureFreeByTier);
  if (!basket) return [];
  const furniture = termsOf(basket.entries.filter(isLargeItem), { isFurniture: true, threshold, charge });
  return [
    ...(parcels ? [{ ...parcels, isFurniture: false, charge: parcelCharge }] : []),
    ...furniture.map((terms) => (isFurnitureFree ? { ...terms, missing: 0 } : terms)),
  ];
}
