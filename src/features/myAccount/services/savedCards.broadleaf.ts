import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { CustomerUtils } from '@/features/account/broadleaf/CustomerUtils';
import { shopperNow } from '@/store/shopperNow';
import type { SavedCard, SavedCards } from './SavedCard';

const account = ({ id, version }: SavedCard) => ({
  customerId: shopperNow(),
  paymentAccountId: id,
  version,
});

export const savedCards: SavedCards = {
  async load() {
    const params = { offset: 0, forward: true, size: 50 };
    const page = await BLCustomerRepository.getCustomerSavedCards({ customerId: shopperNow(), params });
    return CustomerUtils.convertBLCardToSavedCard(page).map((card) => ({
      id: String(card.id ?? ''),
      holder: String(card.accountHolderName ?? ''),
      number: String(card.cardNumber ?? ''),
      month: String(card.expiryMonth ?? ''),
      year: String(card.expiryYear ?? ''),
      isDefault: Boolean(card.defaultForOwner),
      version: card.version as number | undefined,
      toviUserId: String(card.toviUserId ?? ''),
    }));
  },
  prefer: ({ toviUserId, ...card }) =>
    BLCustomerRepository.setAsDefaultPaymentCard({
      ...account(card),
      ...(toviUserId && { toviUserId }),
    }),
  remove: (card) => BLCustomerRepository.deleteSavedCards(account(card)),
};
