import type { Cart } from '@/features/cart/models/Cart.hybris';
import { courierTitle } from '@/features/cart/models/deliveryRows';
import { I18nService } from '@/i18n/I18nService';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import type { Price } from '@/models/Price';
import { readAmount } from '@/utils/money';
import { type DeliveryChoice, findChosenDay, findChosenTime, getChosenSlot } from '../models/deliveryChoice';

interface Charge {
  title: string;
  amount: number;
}

interface Prices {
  sameDayCost?: Price;
  days?: readonly DeliveryDay[];
}

/** What the chosen speed and day add to the cart's total. Some back ends price both only with the address. */
export function listUnpricedCharges(cart: Cart, choice: DeliveryChoice, prices: Prices): Charge[] {
  if (choice.mode !== 'home') return [];
  const { deliveryMode, appliedVouchersInfo, rowsByDelivery } = cart;
  const isSameDayPriced = deliveryMode?.code?.includes('sameday-shipping');
  const sameDayCost = choice.isSameDay && !isSameDayPriced ? prices.sameDayCost?.value : 0;

  const slot = getChosenSlot(choice);
  const day = findChosenDay(prices.days ?? [], slot);
  const isExpress = day?.isExpress && findChosenTime(day, slot) !== undefined;
  const isFree = appliedVouchersInfo.some(({ freeShippingOfLargeItems }) => freeShippingOfLargeItems);
  // The price of an express day replaces the usual one.
  const fleetRow = rowsByDelivery.find(({ isForLargeItems }) => isForLargeItems);
  const expressCost = isExpress && !isFree && fleetRow ? day.deliveryCharges?.value : 0;
  const charges: Charge[] = [
    { title: courierTitle(true), amount: sameDayCost ?? 0 },
    {
      title: I18nService.t('checkOut:expressFurnitureDelivery'),
      amount: (expressCost ?? 0) - (readAmount(fleetRow?.value) ?? 0),
    },
  ];
  return charges.filter(({ amount }) => amount > 0);
}
