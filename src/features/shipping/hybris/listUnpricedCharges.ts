import { courierTitle } from '@/features/cart/models/deliveryRows';
import { flattenEntries, isLargeItem } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { I18nService } from '@/i18n/I18nService';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import type { Price } from '@/models/Price';
import { type DeliveryChoice, findChosenDay, findChosenTime, getChosenSlot } from '../models/deliveryChoice';

interface Charge {
  title: string;
  amount: number;
}

interface Prices {
  sameDayCost?: Price;
  days?: readonly DeliveryDay[];
}

/**
 * What the chosen speed, time or collection point adds to the cart's total. Some back ends price them only with the
 * address, or at the payment.
 */
export function listUnpricedCharges(
  details: ShippingDetails,
  choice: DeliveryChoice,
  prices: Prices,
): Charge[] {
  const { cart, collectionPointPartnerDetails: partner } = details;
  const { deliveryMode, appliedVouchersInfo, rowsByDelivery, subTotal } = cart;
  const pricedCost = cart.deliveryCost?.value ?? 0;
  const charges: Charge[] = [];

  if (choice.mode === 'point' && choice.pointId) {
    const { collectionDeliveryCost, freeDeliveryThreshold } = partner ?? {};
    const isFree =
      appliedVouchersInfo.some(({ freeShipping }) => freeShipping) ||
      subTotal.value >= (freeDeliveryThreshold?.value || Number.POSITIVE_INFINITY);
    const cost = isFree ? 0 : (collectionDeliveryCost?.value ?? 0);
    charges.push({ title: I18nService.t('checkOut:collectionPoint'), amount: cost - pricedCost });
  }

  if (choice.mode === 'home') {
    const isSameDayPriced = deliveryMode?.code?.includes('sameday-shipping');
    const sameDayCost = choice.isSameDay && !isSameDayPriced ? prices.sameDayCost?.value : 0;
    charges.push({ title: courierTitle(true), amount: sameDayCost ?? 0 });

    const slot = getChosenSlot(choice);
    const day = findChosenDay(prices.days ?? [], slot);
    const isFree = appliedVouchersInfo.some(({ freeShippingOfLargeItems }) => freeShippingOfLargeItems);
    const cost = isFree || !findChosenTime(day, slot) ? 0 : (day?.deliveryCharges?.value ?? 0);
    // The price of the day replaces the usual one.
    const fleetRow = rowsByDelivery.find(({ isForLargeItems }) => isForLargeItems);
    const hasParcels = !flattenEntries(cart.entries).every(isLargeItem);
    const pricedDayCost = fleetRow?.amount ?? (hasParcels ? 0 : pricedCost);
    charges.push({
      title: I18nService.t(
        day?.isExpress ? 'checkOut:expressFurnitureDelivery' : 'checkOut:Concept_Delivery_Standard_1',
      ),
      amount: cost - pricedDayCost,
    });
  }
  return charges.filter(({ amount }) => amount > 0);
}
