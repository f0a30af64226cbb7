import { createSelector } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { RequestCallback } from '@/store/request';
import type { SavedCard } from './SavedCard';

/** The cards in the user slice, and how they change. */
export const savedCards = {
  read: createSelector(UserSelector.getUserPayments, (cards) =>
    cards.map(
      (card): SavedCard => ({
        id: card.id,
        holder: card.accountHolderName,
        number: card.cardNumber,
        month: card.expiryMonth,
        year: card.expiryYear,
        isDefault: card.defaultPayment,
      }),
    ),
  ),
  isLoading: UserSelector.getUserPaymentsLoading,
  load: (onCallback?: RequestCallback) => UserActions.fetchUserPayment({ onCallback }),
  prefer: ({ id }: SavedCard) => UserActions.setDefaultPaymentCard(id),
  remove: ({ id }: SavedCard, onCallback: RequestCallback) =>
    UserActions.deletePaymentCard({ id, onCallback }),
};
