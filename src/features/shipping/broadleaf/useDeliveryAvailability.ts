import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { BroadleafCart, CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import {
  CheckoutRepository,
  type DayRecord,
  type DeliveryAvailability,
} from '@/features/cart/broadleaf/CheckoutRepository';
import { priceJson } from '@/features/cart/broadleaf/cartEntries';
import { hasLargeItem } from '@/features/cart/broadleaf/itemDelivery';
import { isDropShip } from '@/features/cart/models/entrySections';
import type { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { DeliveryDays } from '@/models/delivery/DeliveryDays';
import { readModel } from '@/models/model';
import { flagOf } from '@/utils/flagOf';
import { useDeliveryData } from '../hooks/useDeliveryData';
import { doLargeItemsNeedTime } from './doLargeItemsNeedTime';

const getDayRecords = ({ deliverySlots = [] }: DeliveryAvailability): DayRecord[] =>
  deliverySlots[0]?.deliverySlots ?? [];

/** Today comes first, then the other days in order. */
function readDays(answer: DeliveryAvailability): DeliveryDay[] {
  const days = getDayRecords(answer);
  if (days.length === 0) return [];
  const deliverySlots = days.map((day) => ({ ...day, deliveryCharges: priceJson(day.deliveryCharges) }));
  return readModel(DeliveryDays, { deliverySlots }).deliverySlots;
}

/**
 * Articles that can't be delivered to the area: those that their vendor doesn't send there, and large items without a
 * free day.
 */
function findUnserviceableItems(cart: BroadleafCart, answer: DeliveryAvailability | undefined): CartItem[] {
  if (!answer) return [];
  const { dropshipSkuServiceability = {}, reschedule, courierDelivery } = answer;
  const isFleetThere = getDayRecords(answer).length > 0 || flagOf(reschedule) || flagOf(courierDelivery);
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
  const items = cart?.cartItems ?? [];
  const hasLargeItems = items.some(hasLargeItem);
  const isChecked = hasLargeItems || (ConfigHelper.isServiceabilityEnabled() && items.some(isDropShip));
  const requestKey =
    cart && isChecked && areaCode ? [cart.id, areaCode, zone, ...items.map(({ sku }) => sku)].join('/') : '';
  const {
    data: answer,
    error,
    isLoading,
    retry,
  } = useDeliveryData(
    () => CheckoutRepository.getDeliveryAvailability({ cartId: cart!.id, areaCode, zone }),
    requestKey,
  );
  const days = useMemo(() => answer && readDays(answer), [answer]);
  return {
    days,
    /** True when some goods can't be delivered everywhere, or at any time. */
    isChecked,
    error,
    isLoading,
    isDayByPhone: flagOf(answer?.reschedule) === true,
    isCourier: flagOf(answer?.courierDelivery) === true,
    needsSlot: hasLargeItems && doLargeItemsNeedTime(answer),
    unserviceable: cart ? findUnserviceableItems(cart, answer) : [],
    retry,
  };
}
