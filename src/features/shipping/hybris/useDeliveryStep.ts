/*
 * Holds the delivery choice of one cart in a keeper outside React's state and renders from its
 * snapshots. The returned functions hand partial changes to the keeper, which was given the writer
 * for the cart and an alert for errors. Slots and the same-day cost are derived from the current
 * choice on each render. Changes of place also drop the time chosen for the former place.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { callFor, idsOf } from '@/features/cart/hybris/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import type { Address } from '@/models/Address';
import { choiceKeeper } from '../choiceKeeper';
import { useAnswer } from '../hooks/useAnswer';
import type { ChosenSlot, DeliveryMode } from '../models/deliveryChoice';
import { areaOfAddress } from './areaOfAddress';
import { initialChoice } from './initialChoice';
import type { Station } from './pickUpPointOf';
import { usePlaceTerms } from './placeTerms';
import { writeChoice } from './writeChoice';

/** The delivery step of one cart: what is chosen, what that means, and every way to change it. */
export function useDeliveryStep(details: ShippingDetails, isFromBasket: boolean) {
  const { cart } = details;
  // Taken from the first render and kept, as is the keeper below: a later cart in the details
  // doesn't replace them.
  const [ids] = useState(() => idsOf(cart));
  const addressId = useSelector(AreaSelectionSelector.getSelectedAddressId);
  // The choice keeps only a station's id, so the whole station waits here for the writer, which
  // reads it when needed.
  const station = useRef<Station>(undefined);
  const [keeper] = useState(() =>
    choiceKeeper(
      initialChoice(details, { isFromBasket, addressId }),
      writeChoice({ ids, stationOf: () => station.current }),
      (message) => AlertHelper.error({ message }),
    ),
  );
  const { choice, isChanging } = useSyncExternalStore(keeper.subscribe, keeper.get);
  const { mode, address } = choice;

  // The cart may still go where the last checkout left it.
  useEffect(() => {
    keeper.choose({});
  }, [keeper]);

  const slots = usePlaceTerms(details, choice, ids);

  const area = address ? areaOfAddress(address).code : '';
  // The same-day cost is asked for only with home delivery, an eligible cart and a known area;
  // otherwise the key is undefined.
  const isFast = mode === 'home' && details.cartEligibleForSamedayDelivery && area !== '';
  const sameDay = useAnswer(isFast ? area : undefined, async () =>
    DeliveryRepository.sameDayDeliveryCost(await callFor(ids, { area })),
  );

  return {
    ids,
    keeper,
    choice,
    isChanging,
    slots,
    sameDayCost: sameDay.value,
    isWaiting: sameDay.isLoading,
    chooseMode: (next: DeliveryMode) => {
      // Tapping the current mode again changes nothing, so it doesn't undo a same-day choice.
      if (next !== mode) keeper.choose({ mode: next, isSameDay: false });
    },
    /** Another place has other days, and is served at the usual speed until the shopper says otherwise. */
    chooseAddress: (next: Address) =>
      keeper.choose({
        mode: 'home',
        address: next,
        isSameDay: false,
        slots: { ...choice.slots, home: undefined },
      }),
    // Only the store's time is dropped, since it belonged to the former store. A time chosen for
    // home delivery survives the change.
    chooseStore: (storeCode: string) =>
      keeper.choose({ mode: 'store', storeCode, slots: { ...choice.slots, store: undefined } }),
    chooseStation(next: Station) {
      // Must be set before the choice changes, or the writer could still find the former station
      // beside the new id.
      station.current = next;
      return keeper.choose({ mode: 'point', pointId: next.stationId });
    },
    /** A day alone is no appointment yet: the cart hears of it with its time. */
    chooseSlot(slot: ChosenSlot) {
      // Times are filed by mode: one chosen for the store leaves the one for home untouched.
      const change = { slots: { ...choice.slots, [mode]: slot } };
      if (slot.id === undefined) keeper.note(change);
      else keeper.choose(change);
    },
    chooseSpeed: (isSameDay: boolean) => keeper.choose({ isSameDay }),
  };
}

/**
 * Derived from the hook, so whatever is added to its returned object belongs to the type at once.
 */
export type DeliveryStep = ReturnType<typeof useDeliveryStep>;
