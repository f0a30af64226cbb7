import { StoreProviderService } from '@/store/StoreProviderService';
import { UserSelector } from '../state/UserSelector';

/** The shopper's id at the Broadleaf services; empty for a guest. */
export const customerId = (): string =>
  UserSelector.getLoginResponse(StoreProviderService.getStore().getState())?.customer_id ?? '';
