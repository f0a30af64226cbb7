import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { savedCardsOf } from '@/features/account/broadleaf/savedCardsOf';
import { shopperNow } from '@/store/shopperNow';
import type { SavedCard, SavedCards } from './SavedCard';

const cardRequest = ({ id, version }: SavedCard) => ({
  customerId: shopperNow(),
  paymentAccountId: id,
  version,
});

export const savedCards: SavedCards = {
  load: () => savedCardsOf(shopperNow()),
  prefer: ({ toviUserId, ...card }) =>
    BLCustomerRepository.setAsDefaultPaymentCard({
      ...cardRequest(card),
      ...(toviUserId && { toviUserId }),
    }),
  remove: (card) => BLCustomerRepository.deleteSavedCard(cardRequest(card)),
};
