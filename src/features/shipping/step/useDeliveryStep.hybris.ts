import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { followAddress } from '@/features/address/area/changeArea';
import type { Area } from '@/features/address/models/Area';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { buildCartCall, toCartIds } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import { isSameDay } from '@/features/cart/models/deliveryRows';
import { flattenEntries } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { Address } from '@/models/Address';
import { copyWith, readModel } from '@/models/model';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useOptionalData } from '@/store/useOptionalData';
import { useClearRefusedDelivery } from '../hooks/useClearRefusedDelivery';
import { useClearUnavailableSlot } from '../hooks/useClearUnavailableSlot';
import {
  createInitialChoice,
  isSameDayOffered,
  limitToOffered,
  listOfferedModes,
  readCartMode,
  readCollectionPoint,
} from '../hybris/createInitialChoice';
import { selectDeliveryDetails } from '../hybris/selectDeliveryDetails';
import { useDeliveryAvailability } from '../hybris/useDeliveryAvailability';
import { usePickupWhenMapClosed } from '../hybris/usePickupWhenMapClosed';
import { useRequestTabbyPreScore } from '../hybris/useRequestTabbyPreScore';
import { type ChosenSlot, type DeliveryMode, updateAddressFromBook } from '../models/deliveryChoice';
import { createBookSelector } from './createBookSelector';
import { createChoiceSync } from './createChoiceSync';
import { createChoiceWriter } from './createChoiceWriter';
import { createDeliveryMemory, recallDelivery } from './deliveryMemory';
import { shippingEvents } from './shippingEvents';

/** The shopper's addresses are those in the step's data, until the book is loaded again. */
function useAddressSelector(selectStepAddresses: (state: RootState) => Address[]) {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (isSignedIn) dispatch(UserActions.fetchUserAddresses(undefined));
      }),
    [navigation, isSignedIn, dispatch],
  );
  const [selectAddresses] = useState(() => {
    const initialBook = UserSelector.getUserAddresses(getState());
    return createBookSelector((state) => {
      const book = UserSelector.getUserAddresses(state);
      // The list may come empty by mistake. Then the step's own addresses stay.
      return book !== initialBook && book.length > 0 ? book : selectStepAddresses(state);
    });
  });
  return selectAddresses;
}

/** State of a cart's delivery step, with all ways to change it. */
export function useDeliveryStep(details: ShippingDetails, isFromBasket: boolean, reload: () => void) {
  const { cart } = details;
  const { getState } = useStore<RootState>();
  const [ids] = useState(() => toCartIds(cart));
  const addressId = useSelector(AreaSelectionSelector.getSelectedAddressId);
  const [recalled] = useState(() => recallDelivery(cart.code));
  const [stations] = useState(() => {
    // The remembered one replaces the cart's, which has only one of its ids.
    const points = [readCollectionPoint(details), recalled.station];
    return new Map(points.flatMap((point) => (point ? [[String(point.stationId), point]] : [])));
  });
  const selectDetails = (state: RootState) => selectDeliveryDetails(state, isFromBasket) ?? details;
  const selectAddresses = useAddressSelector((state) => selectDetails(state).shippingAddress);
  const addresses = useSelector(selectAddresses);
  const [memory] = useState(() => createDeliveryMemory(() => cart.code, stations));
  const [choiceSync] = useState(() =>
    createChoiceSync(
      createInitialChoice(copyWith(details, { shippingAddress: addresses }), {
        isFromBasket,
        addressId,
        recalled,
        profile: UserSelector.getUserProfile(getState()),
      }),
      createChoiceWriter({ ids, stationOf: (id) => stations.get(id) }),
      (message) => AlertHelper.error({ message }),
      {
        cartId: () => cart.code,
        // Address, store and time are unknown, and so sent again.
        initialCartChoice: {
          mode: readCartMode(details),
          pointId: [...stations.keys()][0],
          isSameDay: isSameDay(cart.deliveryMode?.code),
          slots: {},
        },
        limitChoice: (choice) =>
          updateAddressFromBook(
            limitToOffered(selectDetails(getState()), choice),
            selectAddresses(getState()),
          ),
        remember: memory.remember,
      },
    ),
  );
  const { choice, isChanging } = useSyncExternalStore(choiceSync.subscribe, choiceSync.get);
  const { mode, address } = choice;
  // The cart may still have the delivery of the last checkout, or one that its goods no longer allow.
  const offeredKey = [
    ...listOfferedModes(details),
    isSameDayOffered(details),
    address?.regionAreaCode,
  ].join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: again when the possible modes or speeds, or the area change
  useEffect(() => {
    memory.replaceIfGone(choiceSync.get().choice, (former) => limitToOffered(details, former), addresses);
    choiceSync.syncWithCart();
  }, [choiceSync, offeredKey]);
  const availability = useDeliveryAvailability(details, choiceSync, ids);
  useClearUnavailableSlot(choiceSync, availability.terms);
  useClearRefusedDelivery(choiceSync, reload);
  useRequestTabbyPreScore(cart, ids);

  const sameDayCost = useOptionalData(
    async (area) => DeliveryRepository.getSameDayCost(await buildCartCall(ids, { area })),
    (mode === 'home' && isSameDayOffered(details) && address?.regionAreaCode) || '',
  );

  /**
   * Another area has other days. Every address starts with the usual speed. The way of delivery stays: an answer about
   * the address may come after the shopper has gone over to a store.
   */
  function chooseAddress(next: Address): Promise<boolean> {
    const { address: previousAddress, slots } = choiceSync.get().choice;
    // The first one may be that of a reserved time.
    const isSameArea = !previousAddress || next.regionAreaCode === previousAddress.regionAreaCode;
    const isAnother = !isSameArea || Boolean(previousAddress?.id && previousAddress.id !== next.id);
    if (next.id) followAddress(next);
    return choiceSync.choose({
      address: next,
      slots: isSameArea ? slots : { ...slots, home: undefined },
      ...(isAnother && { isSameDay: false }),
    });
  }

  /** The new area may be out of reach for the store that sends some goods, so the shopper decides. */
  const [pendingAddress, setPendingAddress] = useState<Address>();
  const sentByStore = flattenEntries(cart.entries).filter(({ isFulfillFromStore }) => isFulfillFromStore);
  function requestAddressChange(next: Address): void {
    const { address: previousAddress } = choiceSync.get().choice;
    const isMove =
      previousAddress !== undefined &&
      previousAddress.id !== next.id &&
      previousAddress.regionAreaCode !== next.regionAreaCode;
    if (isMove && sentByStore.length > 0 && ConfigHelper.isFulfillmentModuleEnabled())
      setPendingAddress(next);
    else chooseAddress(next);
  }

  function chooseMode(next: DeliveryMode): void {
    if (next === mode) return;
    if (next === 'home') shippingEvents.trackHomeChosen();
    choiceSync.choose({ mode: next, isSameDay: false });
  }
  usePickupWhenMapClosed(() => {
    if (addresses.length === 0 && listOfferedModes(details).includes('store')) chooseMode('store');
  });

  return {
    ids,
    choiceSync,
    choice,
    areaName: address?.regionAreaName ?? '',
    isChanging,
    availability,
    sameDayCost,
    station: choice.pointId === undefined ? undefined : stations.get(choice.pointId),
    addresses,
    /** What was typed before an address could be chosen. */
    typedAddress: address ? undefined : recalled.typedAddress,
    chooseMode,
    /** The area is enough for days and charges, until the address is typed. */
    chooseArea: ({ code: regionAreaCode, name: regionAreaName, regionCode, storeCode: rmsStoreCode }: Area) =>
      chooseAddress(readModel(Address, { regionAreaCode, regionAreaName, regionCode, rmsStoreCode })),
    requestAddressChange,
    /** The new address, while the shopper decides. The order keeps its former one until then. */
    pendingAddress,
    sentByStore,
    answerAddressChange(isAccepted: boolean): void {
      setPendingAddress(undefined);
      if (isAccepted && pendingAddress) chooseAddress(pendingAddress);
    },
    /** The shopper may have chosen another address since. */
    applyAddressUpdate(next: Address): void {
      if (choiceSync.get().choice.address?.id === next.id) requestAddressChange(next);
    },
    /** Takes the address from the form. Members have it in their book by now, so it must not be saved again. */
    chooseTypedAddress: chooseAddress,
    chooseStore: (storeCode: string) =>
      choiceSync.choose({ mode: 'store', storeCode, slots: { ...choice.slots, store: undefined } }),
    chooseStation(next: FodelStation) {
      const pointId = String(next.stationId);
      stations.set(pointId, next);
      return choiceSync.choose({ mode: 'point', pointId });
    },
    /** A refused time may be somebody else's by now, so the days are asked for again. */
    async chooseSlot(slot: ChosenSlot): Promise<void> {
      if (!(await choiceSync.choose({ slots: { ...choice.slots, [mode]: slot } }))) availability.retry();
    },
    chooseSpeed: (isSameDay: boolean) => choiceSync.choose({ isSameDay }),
    /** No request to the cart has a field for it. */
    chooseDoor: (isLeftAtDoor: boolean) => choiceSync.chooseWithoutSending({ isLeftAtDoor }),
  };
}

export type DeliveryStep = ReturnType<typeof useDeliveryStep>;
