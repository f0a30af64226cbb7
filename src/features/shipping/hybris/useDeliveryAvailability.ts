/*
 * Works out which delivery days the chosen place offers and which articles can't go there. The
 * choice and the cart decide whether the place needs a check; if so, the slots are requested under
 * a key made of place and products. A second, independent request finds sold-out articles for an
 * area. Both answers, with the time already booked, end in the terms that decide whether the step
 * may go on.
 */
import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries, isDropShip, isLargeItem } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import type { CartIds } from '@/features/cart/state/CartRequests';
import { ReservedSlot } from '@/models/delivery/deliveryCosts';
import { copyWith } from '@/models/model';
import { useOptionalData } from '@/store/useOptionalData';
import { useDeliveryData } from '../hooks/useDeliveryData';
import { type DeliveryChoice, getChosenSlot, toReservedDay } from '../models/deliveryChoice';
import type { ChoiceSync } from '../step/createChoiceSync';

/** The back end's reason for places that its fleet doesn't reach. */
const NO_SLOT = 'No slot is available';

interface EstimateResponse {
  outOfStockProducts?: { orderEntries?: { product?: { code?: string } }[] };
}

/** Each answer may list the lines in another order. */
const listProductCodes = (lines: readonly CartLine[]) => lines.map(({ productCode }) => productCode).sort();

/** Articles that have sold out meanwhile. The checkout doesn't wait for this answer. */
function useSoldOutCodes(area = '', lines: readonly CartLine[], ids: CartIds): string[] {
  // Area and sorted product codes make the key, so it stays the same when only the order of the
  // lines changes. Without an area it is empty.
  const requestKey = area && JSON.stringify([area, listProductCodes(lines)]);
  const soldOut = useOptionalData(async () => {
    const call = await buildCartCall(ids, { fields: 'DEFAULT' });
    const { outOfStockProducts }: EstimateResponse = await DeliveryRepository.getDeliveryEstimate(call, area);
    return (outOfStockProducts?.orderEntries ?? []).flatMap(({ product }) => product?.code ?? []);
  }, requestKey);
  // Until there is an answer, no article counts as sold out.
  return soldOut ?? [];
}

/**
 * Gives the place in the form the slot request takes. It is undefined for a pickup point, and
 * while the store code or the address's area is missing.
 */
function getSlotPlace({ mode, address, storeCode }: DeliveryChoice) {
  if (mode === 'store') return storeCode ? { cncStoreCode: storeCode } : undefined;
  if (mode === 'point' || !address) return undefined;
  const { regionAreaCode: area, regionCode: region } = address;
  return area ? { area, region } : undefined;
}

/** Couriers deliver everywhere. Only large items, pickup by appointment and some vendors need a check. */
function isPlaceCheckNeeded(
  { cart, hasLargeItems, clickCollectSlotRequired }: ShippingDetails,
  { mode }: DeliveryChoice,
) {
  // For a store only the appointment matters; large items and vendors are looked at for home
  // delivery alone.
  if (mode === 'store') return clickCollectSlotRequired;
  if (mode !== 'home') return false;
  const isVendorChecked = ConfigHelper.isNonServiceabilityCheckForVendorEnabled();
  return hasLargeItems || (isVendorChecked && flattenEntries(cart.entries).some(isDropShip));
}

/** Days for large items at the chosen place, and articles that can't go there. */
export function useDeliveryAvailability(details: ShippingDetails, choiceSync: ChoiceSync, ids: CartIds) {
  const { choice } = choiceSync.get();
  const place = isPlaceCheckNeeded(details, choice) ? getSlotPlace(choice) : undefined;
  const lines = flattenEntries(details.cart.entries);
  // The same place object goes into the key and the request, so a new place also makes a new key.
  // No place makes it empty.
  const requestKey = place ? JSON.stringify([place, listProductCodes(lines)]) : '';
  const answer = useDeliveryData(async () => {
    // This wait comes before the call is even built, so that slots aren't requested ahead of the
    // mode.
    await choiceSync.waitForMode();
    return DeliveryRepository.getSlots(await buildCartCall(ids, { ...place }));
  }, requestKey);

  const slot = getChosenSlot(choice);
  const data = useMemo(() => {
    // The answer stays as it is when it names a reserved slot itself, or when the choice has no
    // start time to add.
    if (!answer.data || answer.data.customerReservedSlot || !slot?.startTime) return answer.data;
    // A booked time is no longer among the free ones.
    return copyWith(answer.data, {
      customerReservedSlot: [new ReservedSlot({ value: toReservedDay(slot) })],
    });
  }, [answer.data, slot]);
  // Keeps the same list between renders as long as the data is the same.
  const days = useMemo(() => data?.days, [data]);

  // Uses the choice's own place, not the checked one above: a home area is asked about sold-out
  // articles even when its slots need no check. A store or point has no area here.
  const soldOut = useSoldOutCodes(getSlotPlace(choice)?.area, lines, ids);
  const isSlotRequired = choice.mode === 'store' ? details.clickCollectSlotRequired : details.hasLargeItems;
  // This reason is an answer about the place and not a failure: large items become unserviceable,
  // while the terms don't count as unknown.
  const isOutOfReach = answer.reason === NO_SLOT;
  const refusedCodes = [...(data?.unserviceableProducts ?? []), ...soldOut];
  // Only what is still in the cart: the shopper can't remove anything else.
  const unserviceable = lines
    .filter((line) => refusedCodes.includes(line.productCode) || (isOutOfReach && isLargeItem(line)))
    .map(({ productCode }) => productCode);
  // Where a slot is required, needsSlot stays true until the data says otherwise. Large items
  // going home without an answer yet give true; a pickup point gives false even then.
  return {
    ...answer,
    data,
    days,
    isDayByPhone: data?.isReschedule,
    isCourier: data?.courierDelivery,
    terms: {
      stores: details.clickCollectData.posList,
      days,
      needsSlot: choice.mode !== 'point' && isSlotRequired && (data?.needsSlot ?? true),
      unserviceable,
      isUnknown: answer.error !== '' && !isOutOfReach,
    },
  };
}
