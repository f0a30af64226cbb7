import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import type { DeliveryMode } from '../models/deliveryChoice';
import type { DeliveryStep } from '../step/useDeliveryStep';
import { deliveryPriceText } from '../texts/deliveryPriceText';

export function useModePriceTexts({
  blCart,
  choice,
  isChanging,
}: DeliveryStep): Partial<Record<DeliveryMode, string>> {
  const freeFrom = useSelector(CartSelector.getFreeDelivery)?.threshold;
  const charge = blCart?.cartPricing?.fulfillmentTotal?.amount ?? 0;
  // The cart has a price for one way only. Others keep the last known charge.
  const [lastCharge, setLastCharge] = useState(charge);
  if (choice.mode !== 'store' && !isChanging && charge !== lastCharge) setLastCharge(charge);
  if (!ConfigHelper.isFreeShippingLabelEnabled()) return {};
  const deliveryPrice = deliveryPriceText(lastCharge, freeFrom);
  return { store: deliveryPriceText(0), home: deliveryPrice, point: deliveryPrice };
}
