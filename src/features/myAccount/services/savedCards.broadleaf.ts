/*
 * Lists, prefers and removes saved cards in the Broadleaf back end. The customer's id is read anew
 * at each call, so it is not fixed when the module loads.
 */
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { fetchSavedCards } from '@/features/account/broadleaf/fetchSavedCards';
import { customerId } from '@/features/session/broadleaf/customerId';
import type { SavedCards } from './SavedCard';

export const savedCards: SavedCards = {
  load: () => fetchSavedCards(customerId()),
  prefer: (card) => BLCustomerRepository.setAsDefaultPaymentCard(customerId(), card),
  remove: (card) => BLCustomerRepository.deleteSavedCard(customerId(), card),
};
