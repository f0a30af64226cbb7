import { useEffect, useMemo, useRef, useState } from 'react';
import type { StoreModel } from '@/models/StoreModel';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { isPromiseForStoresOn } from '../deliveryPromise';
import { rememberStorePlace } from '../services/rememberStorePlace';
import { findStore, numbered, storeKey } from '../storeList';

export interface StoreChoiceOptions {
  data: readonly StoreModel[];
  selectedStore?: StoreModel;
  isFromMyAccount?: boolean;
  /** Hears the code of each chosen store, also of one that is not in the list. */
  onSelectedStore?: (storeCode: string) => void;
  /** Fetches when an order is ready in a store. */
  onStoreSelectPressItem?: (store: { address: StoreModel['address']; storeCode: string }) => void;
}

/** Which store is in view, and which one was chosen. */
export function useStoreChoice({
  data,
  selectedStore,
  isFromMyAccount = false,
  onSelectedStore,
  onStoreSelectPressItem,
}: StoreChoiceOptions) {
  const navigation = useAppNavigation();
  const stores = useMemo(() => numbered(data), [data]);
  const given = selectedStore?.rmsStoreCode ?? '';
  const [chosenCode, setChosenCode] = useState(given);
  const placeOf = (code: string) => Math.max(0, stores.indexOf(findStore(stores, code) as StoreModel));
  const [activeIndex, setActiveIndex] = useState(() =>
    given
      ? placeOf(given)
      : Math.max(
          0,
          stores.findIndex(({ isDefault }) => isDefault),
        ),
  );
  const [isDefaultStore, setDefaultStore] = useState(true);
  const chosen = findStore(stores, chosenCode);

  const askPromise = (store: StoreModel | undefined) => {
    if (!store || !onStoreSelectPressItem || !isPromiseForStoresOn()) return;
    onStoreSelectPressItem({ address: store.address, storeCode: storeKey(store) });
  };

  const taken = useRef('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another store from outside counts
  useEffect(() => {
    if (!given || taken.current === given) return;
    // Once is enough: what the shopper chooses afterwards asks for itself.
    if (!taken.current && !isHybris) askPromise(findStore(stores, given) ?? selectedStore);
    taken.current = given;
    setChosenCode(given);
    setActiveIndex(placeOf(given));
  }, [given]);

  return {
    stores,
    chosen,
    activeIndex: Math.min(activeIndex, Math.max(0, stores.length - 1)),
    isDefaultStore,
    /** After a choice only that store is marked; until then the shopper's default one. */
    isChosen: (store: StoreModel): boolean => (chosen ? store === chosen : store.isDefault),
    show: setActiveIndex,
    toggleDefault: () => setDefaultStore((isOn) => !isOn),
    cancel: () => setChosenCode(''),
    choose(code: string): void {
      const store = findStore(stores, code);
      taken.current = code;
      askPromise(store);
      if (store) {
        setChosenCode(code);
        setActiveIndex(stores.indexOf(store));
        setDefaultStore(true);
        rememberStorePlace(store).catch((error) => Logger.info('The store’s area was not kept', error));
      }
      const report = navigation.getParam<((storeCode: string) => void) | undefined>(
        'onClickCollectStoreCallback',
      );
      if (!isFromMyAccount) report?.(code);
      onSelectedStore?.(code);
    },
  };
}

export type StoreChoice = ReturnType<typeof useStoreChoice>;
