import { call, put } from 'redux-saga/effects';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import type { Address } from '@/models/Address';
import { request } from '@/store/request';
import { UserRepository } from '../../services/UserRepository';
import type { Fields } from '../../services/userCalls';
import { type PayloadOf, UserActions } from '../UserActions';
import { defaults, shopper } from '../userFields';

const { SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS, SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS } = ClickEvents;

const fetched = { message: 'successfully fetched', isEmpty: false };
const noAddress = { status: false, message: 'no address', isEmpty: true };

function* reload() {
  yield put(UserActions.fetchUserAddresses(undefined));
}

export const fetchAddresses = request<PayloadOf<typeof UserActions.fetchUserAddresses>, Address[]>({
  name: 'Addresses',
  call: async () => UserRepository.getAddress({ pathParams: await shopper(), params: defaults() }),
  success: UserActions.fetchUserAddressesSuccess,
  failure: UserActions.fetchUserAddressesFailure,
  answer: ({ length }) => (length > 0 ? fetched : noAddress),
});

const full = () => ({ ...defaults(), fields: 'FULL' });

export const fetchUpdatedAddress = request<{ id: string }, Address>({
  name: 'An updated address',
  call: async ({ id }) =>
    UserRepository.getUpdatedAddress({ pathParams: await shopper({ addressId: id }), params: full() }),
  answer: (address) => (address.id ? { ...fetched, address } : noAddress),
});

export const updateAddressStatus = request<{ id: string; actionStatus: string }, Address>({
  name: 'The status of an address',
  call: async ({ id, actionStatus: action }) =>
    UserRepository.updateAddresStatus({
      pathParams: await shopper({ addressId: id }),
      params: full(),
      action,
    }),
  answer: (address) => ({ ...fetched, address }),
});

export const setDefaultAddress = request<string, Address>({
  name: 'Default address',
  call: async (addressId) =>
    UserRepository.setDefaultAddress({
      pathParams: await shopper({ addressId }),
      params: { ...defaults(), defaultAddress: true },
    }),
  success: UserActions.setDefaultAddressSuccess,
  failure: UserActions.setDefaultAddressFailure,
  after: reload,
});

export const deleteAddress = request<{ id: string }>({
  name: 'Deleting an address',
  call: async ({ id }) =>
    UserRepository.deleteAddress({ pathParams: await shopper({ id }), params: defaults() }),
  failure: UserActions.deleteAddressFailure,
  answer: () => ({ message: 'success' }),
  *afterwards() {
    yield put(UserActions.deleteAddressSuccess());
  },
});

export const addAddress = request<{ data: Fields }, Address>({
  name: 'Adding an address',
  call: async ({ data }) =>
    UserRepository.addAddress({ pathParams: await shopper(), params: defaults(), data }),
  *after() {
    yield put(
      RecommendationActions.sendRecommendationClickEvent({ name: SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS }),
    );
    yield* reload();
  },
  answer: (address) => ({ address, message: 'success' }),
});

type AddressUpdate = PayloadOf<typeof UserActions.updateAddress>;

const changeAddress = request<AddressUpdate['data'] & { id?: string }>({
  name: 'Changing an address',
  call: async ({ id: addressId, data }) =>
    UserRepository.updateAddress({
      pathParams: await shopper({ addressId }),
      data: { ...data, appId: defaults().appId },
    }),
  refused: reload,
  *after() {
    yield put(
      RecommendationActions.sendRecommendationClickEvent({ name: SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS }),
    );
    yield* reload();
  },
  answer: () => ({ message: 'successfully updated' }),
});

/** Address and callback are one level deeper than usual. */
export function* updateAddress({ type, payload }: { type: string; payload: AddressUpdate }) {
  yield* changeAddress({ type, payload: { ...payload.data, id: payload.id } });
}

const fetchBillingAddresses = request<PayloadOf<typeof UserActions.getBillingAddresses>, Address[]>({
  name: 'Billing addresses',
  async call({ addressType }) {
    const pathParams = await shopper();
    return UserRepository.getBillingAddress({ pathParams, params: { ...defaults(), addressType } });
  },
  success: UserActions.getBillingAddressesSuccess,
  failure: UserActions.getBillingAddressesFailure,
  answer: () => ({ message: 'success' }),
});

/** All addresses first: the billing form offers them too. */
export function* fetchAllAndBillingAddresses(action: ReturnType<typeof UserActions.getBillingAddresses>) {
  yield call(fetchAddresses, { type: action.type, payload: undefined });
  yield* fetchBillingAddresses(action);
}
