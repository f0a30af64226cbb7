import { ConfigHelper } from '@/config/ConfigHelper';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BroadleafCart, CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import {
  CheckoutRepository,
  type DayRecord,
  type DeliveryAvailability,
} from '@/features/cart/broadleaf/CheckoutRepository';
import { priceJson } from '@/features/cart/broadleaf/cartEntries';
import { hasLargeItem, needsDelivery } from '@/features/cart/broadleaf/itemDelivery';
import { isDropShip } from '@/features/cart/models/entrySections';
import { addReservedTime } from '@/models/delivery/addReservedTime';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { DeliveryDays } from '@/models/delivery/DeliveryDays';
import { readModel } from '@/models/model';
import { flagOf } from '@/utils/flagOf';
import { withExtra } from '@/utils/withExtra';
import { useDeliveryData } from '../hooks/useDeliveryData';
import { toReservedDay } from '../models/deliveryChoice';
import { doLargeItemsNeedTime } from './doLargeItemsNeedTime';
import { readBookedSlot, readDelivery } from './readCartChoice';

const getDayRecords = ({ deliverySlots = [] }: DeliveryAvailability): DayRecord[] =>
  deliverySlots[0]?.deliverySlots ?? [];

/** The time that the cart has in this area. */
function readReservedDay(cart: BroadleafCart, areaCode: string): DeliveryDay | undefined {
  const { address } = readDelivery(cart) ?? {};
  const slot = readBookedSlot(cart);
  if (!slot || !address || readCustomerAddress(address).regionAreaCode !== areaCode) return undefined;
  return toReservedDay(slot);
}

/** Today comes first, then the other days in order. */
function readDays(answer: DeliveryAvailability, reservedDay?: DeliveryDay): DeliveryDay[] {
  const deliverySlots = getDayRecords(answer).map((day) => ({
    ...day,
    deliveryCharges: priceJson(day.deliveryCharges),
  }));
  return addReservedTime(readModel(DeliveryDays, { deliverySlots }).deliverySlots, reservedDay);
}

/**
 * Articles that can't be delivered to the area: those that their vendor doesn't send there, and large items without a
 * free day.
 */
function findUnserviceableItems(
  cart: BroadleafCart,
  answer: DeliveryAvailability,
  days: readonly DeliveryDay[],
): CartItem[] {
  const { dropshipSkuServiceability = {}, reschedule, courierDelivery } = answer;
  const isFleetThere = days.length > 0 || flagOf(reschedule) || flagOf(courierDelivery);
  return (cart.cartItems ?? []).filter(
    (item) =>
      (isDropShip(item) && flagOf(dropshipSkuServiceability[item.sku]) === false) ||
      (hasLargeItem(item) && !isFleetThere),
  );
}

interface Place {
  areaCode: string;
  zone: string;
}

/**
 * Delivery days for large items in an area, and the articles that can't go there. Loaded for each area and each cart.
 */
export function useDeliveryAvailability(cart: BroadleafCart | null, { areaCode, zone }: Place) {
  const items = cart?.cartItems?.filter(needsDelivery) ?? [];
  const hasLargeItems = items.some(hasLargeItem);
  const isChecked = hasLargeItems || (ConfigHelper.isServiceabilityEnabled() && items.some(isDropShip));
  const requestKey =
    cart && isChecked && areaCode ? [cart.id, areaCode, zone, ...items.map(({ sku }) => sku)].join('/') : '';
  const { data, error, isLoading, retry } = useDeliveryData(async () => {
    // Since the cart was read, its time may have been booked, or given to somebody else.
    const [answer, loadedCart = cart!] = await withExtra(
      CheckoutRepository.getDeliveryAvailability({ cartId: cart!.id, areaCode, zone }),
      BLCartRepository.getCartById(cart!.id),
    );
    const latestCart = Number(loadedCart.version) < Number(cart!.version) ? cart! : loadedCart;
    return { answer, days: readDays(answer, readReservedDay(latestCart, areaCode)) };
  }, requestKey);
  const { answer, days } = data ?? {};
  return {
    days,
    /** True when some goods can't be delivered everywhere, or at any time. */
    isChecked,
    error,
    isLoading,
    isDayByPhone: flagOf(answer?.reschedule) === true,
    isCourier: flagOf(answer?.courierDelivery) === true,
    needsSlot: hasLargeItems && doLargeItemsNeedTime(answer),
    unserviceable: cart && data ? findUnserviceableItems(cart, data.answer, data.days) : [],
    retry,
  };
}
