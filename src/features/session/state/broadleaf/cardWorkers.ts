import { put } from 'redux-saga/effects';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { CustomerUtils } from '@/features/account/broadleaf/CustomerUtils';
import { request } from '@/store/request';
import { type PayloadOf, UserActions } from '../UserActions';

interface CardChange {
  customerId: string;
  paymentAccountId: string;
  version?: number;
  toviUserId?: string;
}

export const fetchSavedCards = request<PayloadOf<typeof UserActions.fetchCustomerSavedCard>, object[]>({
  name: 'Saved cards',
  call: async ({ customerId, params }) =>
    CustomerUtils.convertBLCardToSavedCard(
      await BLCustomerRepository.getCustomerSavedCards({ customerId, params }),
    ),
  success: UserActions.fetchCustomerSavedCardSuccess,
  failure: UserActions.fetchCustomerSavedCardFailure,
  answer: ({ length }) =>
    length > 0
      ? { message: 'saved card successfully fetched', isEmpty: false }
      : { status: false, message: 'no saved card', isEmpty: true },
});

export const setDefaultCard = request<CardChange, unknown>({
  name: 'Default card',
  call: ({ customerId, paymentAccountId, version, toviUserId }) =>
    BLCustomerRepository.setAsDefaultPaymentCard({
      customerId,
      paymentAccountId,
      version,
      ...(toviUserId && { toviUserId }),
    }),
  failure: UserActions.updatePaymentCardStatusFailure,
  answer: () => ({ message: 'success' }),
  *afterwards(answer) {
    yield put(UserActions.updatePaymentCardStatusSuccess(answer));
  },
});

export const deleteCard = request<CardChange, unknown>({
  name: 'Deleting a card',
  call: ({ customerId, paymentAccountId, version }) =>
    BLCustomerRepository.deleteSavedCards({ customerId, paymentAccountId, version }),
  failure: UserActions.deletePaymentCardFailure,
  answer: () => ({ message: 'success' }),
  *afterwards() {
    yield put(UserActions.deletePaymentCardSuccess());
  },
});
