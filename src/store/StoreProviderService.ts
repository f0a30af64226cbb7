/*
 * Keeps one store in a module variable, and gives the API modules functions that read the
 * connection and the shopper from its state at the time of each call.
 */
import { currentShopper } from '@/api/currentShopper';
import { connection } from '@/api/isOffline';
import type { NetworkState } from '@/api/networkState';
import type { AppStore } from '@/app/store/createStore';
import { shopperOf } from './shopper';

let store: AppStore | undefined;

/** The store for code outside screens. */
export const StoreProviderService = {
  init(makeStore: () => AppStore): void {
    store = makeStore();
    connection.provide(
      () => (StoreProviderService.getStore().getState().network as NetworkState).isConnected,
    );
    currentShopper.provide(() => shopperOf(StoreProviderService.getStore().getState()));
  },
  // `init` has to run first: until then this returns undefined, despite its type.
  getStore: (): AppStore => store as AppStore,
};
