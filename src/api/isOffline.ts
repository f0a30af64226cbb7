import { StoreProviderService } from '@/store/StoreProviderService';

/** Calls that are made before there is a store count as online. */
export const isOffline = (): boolean =>
  Boolean(StoreProviderService.getStore()) && !StoreProviderService.isNetworkConnected();
