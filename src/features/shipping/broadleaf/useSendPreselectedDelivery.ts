import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import type { Address } from '@/models/Address';
import type { DeliveryMode } from '../models/deliveryChoice';
import type { ChoiceSync } from '../step/createChoiceSync';
import { pickSavedAddress, type RecalledDelivery } from '../step/deliveryMemory';
import { readCartChoice } from './readCartChoice';

interface Settings {
  choiceSync: ChoiceSync;
  modes: readonly DeliveryMode[];
  address?: Address;
  /** Area for which charges and days are shown. */
  areaCode: string;
  addresses: readonly Address[];
  /** The addresses and stores that the cart may name are loaded. */
  isReady: boolean;
  /** What the shopper had chosen before. */
  recalled: RecalledDelivery;
}

/**
 * Sends a delivery before the shopper chooses one, so that it has a price: for each area until there is an address, and
 * when new goods rule out the chosen mode.
 */
export function useSendPreselectedDelivery({
  choiceSync,
  modes,
  address,
  areaCode,
  addresses,
  isReady,
  recalled,
}: Settings): void {
  // A guest's address comes with the press that sends it.
  const savedAreaCode = address?.id ? address.regionAreaCode : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: again when the possible modes or the area change
  useEffect(() => void choiceSync.syncWithCart(), [choiceSync, modes.join(), savedAreaCode]);

  const store = useStore<RootState>();
  const isDeliverySent = useRef(false);
  useEffect(() => {
    const cart = CartSelector.getBlCart(store.getState());
    if (isDeliverySent.current || !isReady || !cart) return;
    isDeliverySent.current = true;
    const findSavedAddress = (wantedId = '') => addresses.find(({ id }) => id === wantedId);
    // The cart's address may only be found now that the book has loaded. Next comes the one chosen on another page.
    const proposeAddress = () =>
      findSavedAddress(readCartChoice(cart, addresses).address?.id) ??
      findSavedAddress(AreaSelectionSelector.getSelectedAddressId(store.getState())) ??
      addresses[0];
    const firstAddress = pickSavedAddress(addresses, recalled, proposeAddress);
    choiceSync.propose({ address: choiceSync.get().choice.address ?? firstAddress });
    choiceSync.sendAndConfirm();
  }, [isReady, addresses, choiceSync, store, recalled]);

  const pricedArea = useRef(areaCode);
  useEffect(() => {
    if (!isDeliverySent.current || pricedArea.current === areaCode) return;
    pricedArea.current = areaCode;
    // Another area has other delivery days.
    if (!address) choiceSync.choose({ slots: { ...choiceSync.get().choice.slots, home: undefined } });
  }, [address, areaCode, choiceSync]);
}
