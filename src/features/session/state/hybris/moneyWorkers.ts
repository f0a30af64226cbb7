import { put } from 'redux-saga/effects';
import type { PaymentCard } from '@/models/PaymentCard';
import { request } from '@/store/request';
import { UserRepository } from '../../services/UserRepository';
import type { Fields } from '../../services/userCalls';
import { type PayloadOf, UserActions } from '../UserActions';
import { defaults, shopper, withToken } from '../userFields';

export const fetchWallet = request<PayloadOf<typeof UserActions.fetchWallet>, Fields>({
  name: 'Wallet',
  call: async (payload) =>
    UserRepository.getWallet({
      pathParams: await shopper(),
      params: await withToken({ requireSiteData: payload?.requireSiteData ?? false }),
    }),
  success: UserActions.fetchWalletSuccess,
  failure: UserActions.fetchWalletFailure,
  answer: () => ({ message: 'Wallet balance fetched' }),
});

export const fetchPayments = request<PayloadOf<typeof UserActions.fetchUserPayment>, PaymentCard[]>({
  name: 'Saved cards',
  call: async () => UserRepository.getPayments({ pathParams: await shopper(), params: defaults() }),
  success: UserActions.fetchUserPaymentSuccess,
  failure: UserActions.fetchUserPaymentFailure,
  answer: ({ length }) =>
    length > 0
      ? { message: 'successfully fetched', isEmpty: false }
      : { status: false, message: 'no payment card', isEmpty: true },
});

export const setDefaultCard = request<string, PaymentCard[] | Fields>({
  name: 'Default card',
  call: async (id) =>
    UserRepository.updatePaymentCardStatus({ pathParams: await shopper({ id }), params: defaults() }),
  success: UserActions.updatePaymentCardStatusSuccess,
  failure: UserActions.updatePaymentCardStatusFailure,
  *after(cards) {
    if (Array.isArray(cards)) yield put(UserActions.updateUserPaymentSuccess(cards));
  },
});

export const deleteCard = request<{ id: string }>({
  name: 'Deleting a card',
  call: async ({ id }) =>
    UserRepository.deletePaymentCard({ pathParams: await shopper({ id }), params: defaults() }),
  failure: UserActions.deletePaymentCardFailure,
  answer: () => ({ message: 'success' }),
  *afterwards() {
    yield put(UserActions.deletePaymentCardSuccess());
  },
});
