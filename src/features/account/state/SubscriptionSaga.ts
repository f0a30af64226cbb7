import { put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import type { RootState } from '@/app/store/createStore';
import { ObjectMapper } from '@/models/ObjectMapper';
import { request } from '@/store/request';
import { Subscription } from '../models/Subscription';
import type { Communication } from '../services/NewslettersTypes';
import { newsletters } from '../services/newsletters';
import { SubscriptionActions, SubscriptionActionTypes as Types } from './SubscriptionActions';
import { SubscriptionSelector } from './SubscriptionSelector';

/** The shopper's e-mail address. Broadleaf asks for it. */
const emailOf = ({ user }: RootState): string => {
  const { email_address, email } = { ...user.profile, ...user.loginResponse } as Record<string, unknown>;
  return String(email_address ?? email ?? '');
};

const fetchSubscriptions = request({
  name: 'Subscriptions',
  call: (_, state) => newsletters.load(emailOf(state)),
  success: SubscriptionActions.fetchSubscriptionsSuccess,
  failure: SubscriptionActions.fetchSubscriptionsFailure,
});

const updateSubscriptions = request<
  { communications?: Communication[] } | undefined,
  { subscriptionResult?: boolean }
>({
  name: 'Saving subscriptions',
  call: async (payload, state) =>
    payload?.communications ? newsletters.save(payload.communications, emailOf(state)) : {},
  answer: ({ subscriptionResult }) => ({ status: Boolean(subscriptionResult) }),
});

type Toggle = ReturnType<typeof SubscriptionActions.toggleConceptSubscription>;

function* toggleSubscription({ payload }: Toggle): Generator<unknown, void, never> {
  const held: Subscription | null = yield select(SubscriptionSelector.getSubscription);
  if (!payload || !held) return;
  // A copy, because screens hold the selector's own.
  const changed = ObjectMapper.deserialize(Subscription, ObjectMapper.serialize(held));
  for (const subscription of changed.conceptSubscriptions) {
    if (subscription.conceptCode === payload.conceptCode) subscription.isSelected = !payload.isSelected;
  }
  yield put(SubscriptionActions.fetchSubscriptionsSuccess(changed));
}

export function* watchSubscriptions(): Generator {
  yield takeLatest(Types.FETCH_SUBSCRIPTIONS, fetchSubscriptions);
  yield takeLatest(Types.UPDATE_SUBSCRIPTIONS, updateSubscriptions);
  yield takeEvery(Types.TOGGLE_SUBSCRIPTION, toggleSubscription);
}
