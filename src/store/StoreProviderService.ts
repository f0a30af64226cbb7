import { connection } from '@/api/isOffline';
import type { NetworkState } from '@/api/networkState';
import type { AppStore } from '@/app/store/createStore';

let store: AppStore | undefined;

/** The store for code outside screens. */
export const StoreProviderService = {
  init(makeStore: () => AppStore): void {
    store = makeStore();
    connection.provide(StoreProviderService.isNetworkConnected);
  },
  getStore: (): AppStore => store as AppStore,
  isNetworkConnected: (): boolean =>
    (StoreProviderService.getStore().getState().network as NetworkState).isConnected,
};
