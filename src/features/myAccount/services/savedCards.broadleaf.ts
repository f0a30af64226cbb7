import { createSelector } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { RequestCallback } from '@/store/request';
import { shopperNow } from '@/store/visit';
import type { SavedCard } from './SavedCard';

type Kept = Partial<Record<string, unknown>>;

const change = ({ id, version, toviUserId }: SavedCard, onCallback?: RequestCallback) => ({
  customerId: shopperNow(),
  paymentAccountId: id,
  version,
  toviUserId,
  onCallback,
});

/** The cards in the user slice, and how they change. */
export const savedCards = {
  read: createSelector(UserSelector.getCustomerSavedCard, (cards) =>
    cards.map(
      (card: Kept): SavedCard => ({
        id: String(card.id ?? ''),
        holder: String(card.accountHolderName ?? ''),
        number: String(card.cardNumber ?? ''),
        month: String(card.expiryMonth ?? ''),
        year: String(card.expiryYear ?? ''),
        isDefault: Boolean(card.defaultForOwner),
        version: card.version as number | undefined,
        toviUserId: String(card.toviUserId ?? ''),
      }),
    ),
  ),
  isLoading: UserSelector.getSavedCardsLoading,
  load: (onCallback?: RequestCallback) =>
    UserActions.fetchCustomerSavedCard({
      customerId: shopperNow(),
      params: { offset: 0, forward: true, size: 50 },
      onCallback,
    }),
  prefer: (card: SavedCard) => UserActions.setDefaultPaymentCard(change(card)),
  remove: (card: SavedCard, onCallback: RequestCallback) =>
    UserActions.deletePaymentCard(change(card, onCallback)),
};
