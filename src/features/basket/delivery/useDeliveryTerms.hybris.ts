import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AreaSelectionActions } from '@/features/address/state/AreaSelectionActions';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { isLargeItem } from '@/features/cart/models/entrySections';
import { CartSelector } from '@/features/cart/state/CartSelector.hybris';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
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
  const dispatch = useDispatch();
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const parcels = useFocusedSelector(CartSelector.getFreeDelivery);
  const zones = useFocusedSelector(AreaSelectionSelector.getActiveDeliveryZones) as readonly Zone[];
  const chosen = useFocusedSelector(AreaSelectionSelector.getSelectedZoneDetails) as Zone | null;
  const isTold = useFocusedSelector(RecommendationSelector.isFreeshippingVisible);
  const isUnknown = zones.length === 0;
  useEffect(() => {
    if (isUnknown) dispatch(AreaSelectionActions.getLocaleDetails());
  }, [isUnknown, dispatch]);

  if (!basket || !isTold) return [];
  const zone = zones.find((one) => one.zone === chosen?.zone) ?? zones[0] ?? {};
  const { gdmsFreeDeliveryThreshold: threshold = 0, gdmsDeliveryCharge: charge = 0 } = zone;
  return [
    ...(parcels && !basket.isLoyaltyFreeShippingApplied
      ? [{ ...parcels, isFurniture: false, charge: zone.deliveryCharge ?? 0 }]
      : []),
    ...furnitureTerms(
      basket.entries.filter(isLargeItem),
      { threshold, charge },
      basket.appliedVouchersInfo.some((code) => code.furnitureFreeShipping),
    ),
  ];
}
