import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { savedCardsOf } from '@/features/account/broadleaf/savedCardsOf';
import { shopperNow } from '@/store/shopperNow';
import type { SavedCard, SavedCards } from './SavedCard';

const account = ({ id, version }: SavedCard) => ({
  customerId: shopperNow(),
  paymentAccountId: id,
  version,
});

export const savedCards: SavedCards = {
  load: () => savedCardsOf(shopperNow()),
  prefer: ({ toviUserId, ...card }) =>
    BLCustomerRepository.setAsDefaultPaymentCard({
      ...account(card),
      ...(toviUserId && { toviUserId }),
    }),
  remove: (card) => BLCustomerRepository.deleteSavedCards(account(card)),
};
