import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionRepository } from '@/features/address/services/AreaSelectionRepository';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { articlesOf, isLargeItem } from '@/features/cart/models/entrySections';
import { CartSelector } from '@/features/cart/state/CartSelector.hybris';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { useAnswerFor } from '@/store/useAnswerFor';
import { useFocusedSelector } from '../hooks/useFocusedSelector';
import { type DeliveryTerms, furnitureTerms } from './DeliveryTerms';

interface Zone {
  zone?: string;
  deliveryCharge?: number;
  gdmsDeliveryCharge?: number;
  gdmsFreeDeliveryThreshold?: number;
}

/** The terms for parcels come with the cart, those for furniture with the delivery zone. */
export function useDeliveryTerms(): DeliveryTerms[] {
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const parcels = useFocusedSelector(CartSelector.getFreeDelivery);
  const zones: readonly Zone[] =
    useAnswerFor(
      'Delivery zones',
      ConfigHelper.getCountryCode(),
      AreaSelectionRepository.getFreeShippingDetails,
    ) ?? [];
  const chosen = useFocusedSelector(AreaSelectionSelector.getSelectedZoneDetails);
  const isTold = useFocusedSelector(RecommendationSelector.isFreeshippingVisible);

  if (!basket || !isTold) return [];
  const zone = zones.find(({ zone: name }) => name === chosen) ?? zones[0] ?? {};
  const { gdmsFreeDeliveryThreshold: threshold = 0, gdmsDeliveryCharge: charge = 0 } = zone;
  return [
    ...(parcels && !basket.isLoyaltyFreeShippingApplied
      ? [{ ...parcels, isFurniture: false, charge: zone.deliveryCharge ?? 0 }]
      : []),
    ...furnitureTerms(
      articlesOf(basket.entries).filter(isLargeItem),
      { threshold, charge },
      basket.appliedVouchersInfo.some((code) => code.furnitureFreeShipping),
    ),
  ];
}
