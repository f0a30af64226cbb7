import { put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { request } from '@/store/request';
import { Subscription } from '../models/Subscription';
import { OccCustomerRepository } from '../services/OccCustomerRepository';
import { SubscriptionActions, SubscriptionActionTypes as Types } from './SubscriptionActions';
import { SubscriptionSelector } from './SubscriptionSelector';

const customerRequest = () => ({
  pathParams: CommonService.getBasePathParams(),
  params: { appId: ConfigHelper.getAppId() },
});

const fetchSubscriptions = request({
  name: 'Subscriptions',
  call: () => OccCustomerRepository.getSubscriptions(customerRequest()),
  success: SubscriptionActions.fetchSubscriptionsSuccess,
  failure: SubscriptionActions.fetchSubscriptionsFailure,
});

const updateSubscriptions = request<
  { communications: unknown } | undefined,
  { subscriptionResult?: boolean }
>({
  name: 'Saving subscriptions',
  async call(payload) {
    if (!payload) return {};
    const { pathParams, params } = customerRequest();
    const data = { communications: payload.communications, language: pathParams.language };
    return OccCustomerRepository.updateSubscriptions({ pathParams, params, data });
  },
  answer: ({ subscriptionResult }) => ({ status: Boolean(subscriptionResult) }),
});

type Toggle = ReturnType<typeof SubscriptionActions.toggleConceptSubscription>;

function* toggleSubscription({ payload }: Toggle): Generator<unknown, void, never> {
  const held: Subscription | null = yield select(SubscriptionSelector.getSubscription);
  if (!payload || !held) return;
  // A copy: screens hold the selector's own.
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
