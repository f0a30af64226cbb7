import { StoreProviderService } from '@/store/StoreProviderService';
import { UserSelector } from '../state/UserSelector';

/** The number under which the services know the shopper; empty for a guest. */
export const customerId = (): string =>
  UserSelector.getLoginResponse(StoreProviderService.getStore().getState())?.customer_id ?? '';
