import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields, shopperPathParams } from '@/features/session/state/userFields';
import type { SavedCards } from './SavedCard';

export const savedCards: SavedCards = {
  async load() {
    const cards = await UserRepository.getSavedCards({
      pathParams: await shopperPathParams(),
      params: baseFields(),
    });
    return cards.map((card) => ({
      id: card.id,
      holder: card.accountHolderName,
      number: card.cardNumber,
      month: card.expiryMonth,
      year: card.expiryYear,
      isDefault: card.defaultPayment,
    }));
  },
  prefer: async ({ id }) =>
    UserRepository.updatePaymentCardStatus({
      pathParams: await shopperPathParams({ id }),
      params: baseFields(),
    }),
  remove: async ({ id }) =>
    UserRepository.deletePaymentCard({ pathParams: await shopperPathParams({ id }), params: baseFields() }),
};
