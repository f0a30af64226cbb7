import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '../broadleaf/customerId';

/** Ends the shopper's account. */
export const deleteAccount = (password: string, reasonCode: string): Promise<unknown> =>
  BLCustomerRepository.deleteCustomer(customerId(), { password, reasonCode });

/** This back end has no list: the app's own reasons are offered. */
export const loadDeletionReasons = async (): Promise<{ reason: string; reasonCode: string }[]> => [];
