import { comesByFleet } from '@/features/cart/broadleaf/waysOfGoods';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { HomeSelector } from '@/features/content/state/HomeSelector';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { OvantiUserTiers } from '@/features/loyalty/tierLook';
import { useFocusedSelector } from '../hooks/useFocusedSelector';
import { type DeliveryTerms, furnitureTerms } from './DeliveryTerms';

export function useDeliveryTerms(): DeliveryTerms[] {
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const parcels = useFocusedSelector(CartSelector.getFreeDelivery);
  const parcelCharge = useFocusedSelector(HomeSelector.getNonGDMSShippingPrice);
  const threshold = useFocusedSelector(HomeSelector.getGDMSThreshold);
  const charge = useFocusedSelector(HomeSelector.getGDMSShippingPrice);
  const isFurnitureFree = useFocusedSelector(CartSelector.isFurnitureFreeByTier);
  const hasFurnitureCode = useFocusedSelector(CartSelector.isFurnitureFreeByCode);
  const isFree = useFocusedSelector(CartSelector.isFreeByTier);
  const member = useFocusedSelector(LoyaltySelector.loyalty);
  if (!basket) return [];
  const tier = member?.tierStatus || OvantiUserTiers.MEMBER;
  const furniture = furnitureTerms(
    basket.entries.filter(comesByFleet),
    { threshold, charge },
    isFurnitureFree || hasFurnitureCode,
  );
  return [
    ...(parcels ? [{ ...parcels, isFurniture: false, charge: parcelCharge, ...(isFree && { tier }) }] : []),
    ...furniture.map((terms) => (isFurnitureFree ? { ...terms, tier } : terms)),
  ];
}
