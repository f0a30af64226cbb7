import { useMemo, useState } from 'react';
import type { StoreModel } from '@/models/StoreModel';
import { Logger } from '@/utils/Logger';
import { prefillNextAddress } from '../services/prefillNextAddress';
import { findStore, numberStores } from '../storeList';

export interface StoreChoiceOptions {
  data: readonly StoreModel[];
  selectedStore?: StoreModel;
  /** Called with the code of each chosen store, even one outside the list. */
  onSelectedStore?: (storeCode: string) => void;
}

/** The shown store and the chosen one. */
export function useStoreChoice({ data, selectedStore, onSelectedStore }: StoreChoiceOptions) {
  const stores = useMemo(() => numberStores(data), [data]);
  const [chosenCode, setChosenCode] = useState(selectedStore?.rmsStoreCode ?? '');
  const chosenStore = findStore(stores, chosenCode);
  /** True for the chosen store, or for the default one before a choice. */
  const isChosen = (store: StoreModel): boolean => (chosenStore ? store === chosenStore : store.isDefault);
  const [activeIndex, show] = useState(() => Math.max(0, stores.findIndex(isChosen)));

  return {
    stores,
    chosenStore,
    activeIndex: Math.min(activeIndex, Math.max(0, stores.length - 1)),
    isChosen,
    show,
    cancel: () => setChosenCode(''),
    choose(code: string): void {
      const store = findStore(stores, code);
      if (store) {
        setChosenCode(code);
        show(stores.indexOf(store));
        prefillNextAddress(store).catch((error) => Logger.info('Storing the store’s area failed', error));
      }
      onSelectedStore?.(code);
    },
  };
}

export type StoreChoice = ReturnType<typeof useStoreChoice>;
