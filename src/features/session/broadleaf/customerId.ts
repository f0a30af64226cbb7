import { getState } from '@/store/getState';
import { UserSelector } from '../state/UserSelector';

/** The shopper's id at the Broadleaf services; empty for a guest. */
export const customerId = (): string => UserSelector.getLoginResponse(getState())?.customer_id ?? '';
