import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { fetchSavedCards } from '@/features/account/broadleaf/fetchSavedCards';
import { customerId } from '@/features/session/broadleaf/customerId';
import type { SavedCard, SavedCards } from './SavedCard';

const cardRequest = ({ id, version }: SavedCard) => ({
  customerId: customerId(),
  paymentAccountId: id,
  version,
});

export const savedCards: SavedCards = {
  load: () => fetchSavedCards(customerId()),
  prefer: (card) =>
    BLCustomerRepository.setAsDefaultPaymentCard({
      ...cardRequest(card),
      toviUserId: card.toviUserId || undefined,
    }),
  remove: (card) => BLCustomerRepository.deleteSavedCard(cardRequest(card)),
};
