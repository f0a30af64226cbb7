/*
 * Lists, prefers and removes saved cards in the Hybris back end.
 */
import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields } from '@/features/session/state/userFields';
import type { SavedCards } from './SavedCard';

export const savedCards: SavedCards = {
  async load() {
    const cards = await UserRepository.getSavedCards({ params: baseFields() });
    // The back end's field names end here. The id must be kept, because preferring or removing a
    // card later sends nothing else of it.
    return cards.map((card) => ({
      id: card.id,
      holder: card.accountHolderName,
      number: card.cardNumber,
      month: card.expiryMonth,
      year: card.expiryYear,
      isDefault: card.defaultPayment,
    }));
  },
  prefer: ({ id }) => UserRepository.updatePaymentCardStatus({ id, params: baseFields() }),
  remove: ({ id }) => UserRepository.deletePaymentCard({ id, params: baseFields() }),
};
