import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { deliverToAddress } from '@/features/address/area/changeArea';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { buildCartCall, idsOf } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import { articlesOf } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { choiceKeeper } from '../choiceKeeper';
import { useAddressBook } from '../hooks/useAddressBook';
import { useRetriedAnswer } from '../hooks/useRetriedAnswer';
import { addressInArea } from '../hybris/addressInArea';
import { areaOfAddress } from '../hybris/areaOfAddress';
import { getDeliveryDetails } from '../hybris/deliveryDetails';
import {
  allowedBy,
  formerChoice,
  initialChoice,
  isSameDayOffered,
  modesOf,
  stationsIn,
} from '../hybris/initialChoice';
import type { Station } from '../hybris/pickUpPointOf';
import { usePlaceTerms } from '../hybris/placeTerms';
import type { ChosenSlot, DeliveryMode } from '../models/deliveryChoice';
import { shippingEvents } from './shippingEvents';
import { writeChoice } from './writeChoice';

/** The delivery area while there is no address. */
function useChosenArea(): Address | undefined {
  const code = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const name = useSelector(AreaSelectionSelector.getAreaName);
  const regionCode = useSelector(AreaSelectionSelector.getRegionCode);
  const storeCode = useSelector(AreaSelectionSelector.getRmsStoreCode);
  return addressInArea({ code, name, regionCode, storeCode });
}

/** The last loaded address book with the changes since. */
function withChanges(book: readonly Address[], saved: readonly Address[]): Address[] {
  const changed = new Map(saved.map((address) => [address.id, address]));
  const isNew = ({ id }: Address) => !book.some((address) => address.id === id);
  return [...book.map((address) => changed.get(address.id) ?? address), ...saved.filter(isNew)];
}

/** The shopper's addresses: those in the step's data, until the book is loaded again. */
function useAddresses(told: readonly Address[]) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const read = useSelector(UserSelector.getUserAddresses);
  const [readBefore] = useState(read);
  const [added, setAdded] = useState<Address[]>([]);
  const book = read === readBefore ? told : read;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is read anew has it
  useEffect(() => setAdded([]), [read]);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (isSignedIn) dispatch(UserActions.fetchUserAddresses(undefined));
      }),
    [navigation, isSignedIn, dispatch],
  );
  return {
    addresses: useMemo(() => withChanges(book, added), [book, added]),
    /** Adds an address that was saved already. */
    keep: (next: Address) => setAdded((others) => [...others.filter(({ id }) => id !== next.id), next]),
  };
}

/** Guests' typed addresses by cart, so that a visit to the basket doesn't lose them. */
const typedByGuests = new Map<string, Address>();

/** State of a cart's delivery step, with all ways to change it. */
export function useDeliveryStep(details: ShippingDetails, isFromBasket: boolean) {
  const { cart } = details;
  const { getState } = useStore<RootState>();
  const [ids] = useState(() => idsOf(cart));
  const addressId = useSelector(AreaSelectionSelector.getSelectedAddressId);
  const [stations] = useState(() => stationsIn(details));
  const { addresses, keep } = useAddresses(details.shippingAddress);
  const chosenArea = useChosenArea();
  const [keeper] = useState(() =>
    choiceKeeper(
      initialChoice(details, { isFromBasket, addressId, area: typedByGuests.get(cart.code) ?? chosenArea }),
      writeChoice({ ids, stationOf: (id) => stations.get(id) }),
      (message) => AlertHelper.error({ message }),
      {
        had: formerChoice(details),
        allowed: (choice) => allowedBy(getDeliveryDetails(getState(), isFromBasket) ?? details, choice),
      },
    ),
  );
  const { choice, isChanging } = useSyncExternalStore(keeper.subscribe, keeper.get);
  const { mode, address } = choice;
  useAddressBook(addresses, keeper, chosenArea);

  const hasSameDay = isSameDayOffered(details);
  const offer = [...modesOf(details), hasSameDay].join();
  // The cart may still have the delivery of the last checkout, or one that its goods no longer allow.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each offer
  useEffect(() => {
    keeper.choose({});
  }, [keeper, offer]);

  const slots = usePlaceTerms(details, choice, ids);

  const { code: area, name: areaName } = address ? areaOfAddress(address) : { code: '', name: '' };
  const isFast = mode === 'home' && hasSameDay && area !== '';
  const sameDay = useRetriedAnswer(isFast ? area : undefined, async () =>
    DeliveryRepository.sameDayDeliveryCost(await buildCartCall(ids, { area })),
  );

  /**
   * Another area has other days. Every address starts with the usual speed. The way of delivery stays: an answer about
   * the address may come after the shopper has gone over to a store.
   */
  function chooseAddress(next: Address): Promise<boolean> {
    const { address: before, slots: chosen } = keeper.get().choice;
    const isNear = before !== undefined && areaOfAddress(next).code === areaOfAddress(before).code;
    const isAnother = !isNear || (before.id !== '' && before.id !== next.id);
    if (next.id) deliverToAddress(next);
    return keeper.choose({
      address: next,
      slots: isNear ? chosen : { ...chosen, home: undefined },
      ...(isAnother && { isSameDay: false }),
    });
  }

  /** The new area may be out of reach for the store that sends some goods, so the shopper decides. */
  const [asked, setAsked] = useState<Address>();
  const sentByStore = articlesOf(cart.entries).filter(({ isFulfillFromStore }) => isFulfillFromStore);
  function wantAddress(next: Address): void {
    const { address: before } = keeper.get().choice;
    const isMove =
      before !== undefined &&
      before.id !== next.id &&
      areaOfAddress(before).code !== areaOfAddress(next).code;
    if (isMove && sentByStore.length > 0 && ConfigHelper.isFulfillmentModuleEnabled()) setAsked(next);
    else chooseAddress(next);
  }

  return {
    ids,
    keeper,
    choice,
    areaName,
    isChanging,
    slots,
    sameDayCost: sameDay.value,
    station: choice.pointId === undefined ? undefined : stations.get(choice.pointId),
    addresses,
    chooseMode(next: DeliveryMode): void {
      if (next === mode) return;
      if (next === 'home') shippingEvents.homeChosen();
      keeper.choose({ mode: next, isSameDay: false });
    },
    chooseAddress,
    wantAddress,
    /** The new address, while the shopper decides. The order keeps its former one until then. */
    asked,
    sentByStore,
    answer(isTaken: boolean): void {
      setAsked(undefined);
      if (isTaken && asked) chooseAddress(asked);
    },
    takeAddress(next: Address): void {
      keep(next);
      wantAddress(next);
    },
    /** The shopper may have chosen another address since. */
    takeCorrected(next: Address): void {
      keep(next);
      if (keeper.get().choice.address?.id === next.id) wantAddress(next);
    },
    /** Takes the address from the form. Members have it in their book by now, so it must not be saved again. */
    takeTyped(next: Address): Promise<boolean> {
      if (next.id) keep(next);
      else typedByGuests.set(cart.code, next);
      return chooseAddress(next);
    },
    chooseStore: (storeCode: string) =>
      keeper.choose({ mode: 'store', storeCode, slots: { ...choice.slots, store: undefined } }),
    chooseStation(next: Station) {
      const pointId = String(next.stationId);
      stations.set(pointId, next);
      return keeper.choose({ mode: 'point', pointId });
    },
    /** A refused time may be somebody else's by now, so the days are asked for again. */
    async chooseSlot(slot: ChosenSlot): Promise<void> {
      if (!(await keeper.choose({ slots: { ...choice.slots, [mode]: slot } }))) slots.retry();
    },
    chooseSpeed: (isSameDay: boolean) => keeper.choose({ isSameDay }),
  };
}

export type DeliveryStep = ReturnType<typeof useDeliveryStep>;
