import { put } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { readCustomerAddress, transformBLToAddress } from '@/features/account/broadleaf/customerRecords';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { request } from '@/store/request';
import { customerId } from '../../broadleaf/customerId';
import { type PayloadOf, UserActions } from '../UserActions';
import type { UserState } from '../userReducer';

type Fields = Record<string, unknown>;
/** An address as the forms build it. */
type AddressRequest = Parameters<typeof BLCustomerRepository.updateCustomerAddress>[0];

const { SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS, SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS } = ClickEvents;

const defaultFirst = (addresses: Address[]): Address[] =>
  [...addresses].sort((one, other) => Number(other.isDefaultAddress) - Number(one.isDefaultAddress));

function* reload() {
  yield put(UserActions.fetchUserAddresses(undefined));
}

function* clicked(name: string) {
  yield put(RecommendationActions.sendRecommendationClickEvent({ name }));
}

const listed = async (state: { user: UserState }, filter: Fields): Promise<Address[]> =>
  transformBLToAddress(
    await BLCustomerRepository.listCustomerAddresses({
      customerId: customerId(state),
      params: { offset: 0, forward: true, size: 50, ...filter },
    }),
  );

/** False for addresses that are for bills only. */
const isDeliverable = ({ isDefaultBillingAddress, isDefaultShippingAddress }: Address): boolean =>
  isDefaultShippingAddress || !isDefaultBillingAddress;

export const fetchAddresses = request<PayloadOf<typeof UserActions.fetchUserAddresses>, Address[]>({
  name: 'Addresses',
  async call(_, state) {
    const cq = `country==${ConfigHelper.getCountryCode().toUpperCase()}`;
    return defaultFirst((await listed(state, { cq })).filter(isDeliverable));
  },
  success: UserActions.fetchUserAddressesSuccess,
  failure: UserActions.fetchUserAddressesFailure,
  answer: ([address]) =>
    address
      ? { message: 'successfully fetched', isEmpty: false, address }
      : { status: false, message: 'no address', isEmpty: true },
});

export const fetchBillingAddresses = request<PayloadOf<typeof UserActions.getBillingAddresses>, Address[]>({
  name: 'Billing addresses',
  call: async (_, state) =>
    (await listed(state, {})).filter(({ isDefaultBillingAddress }) => isDefaultBillingAddress),
  success: UserActions.getBillingAddressesSuccess,
  failure: UserActions.getBillingAddressesFailure,
});

export const setDefaultAddress = request<Address, Fields>({
  name: 'Default address',
  async call({ id: addressId }, state) {
    // The whole record is sent: another phone may have changed it since this one has read it.
    const address = (await listed(state, {})).find(({ id }) => id === addressId);
    if (!address) throw new Error(I18nService.t('common:genericError'));
    return BLCustomerRepository.updateCustomerAddress({
      customerId: customerId(state),
      addressId,
      updatedAddress: {
        ...address.source,
        isActive: true,
        isDefault: true,
        defaultBillingAddress: true,
        defaultShippingAddress: true,
      },
    });
  },
  success: UserActions.setDefaultAddressSuccess,
  failure: UserActions.setDefaultAddressFailure,
  after: reload,
});

export const deleteAddress = request<{ id: string }>({
  name: 'Deleting an address',
  call: ({ id }, state) =>
    BLCustomerRepository.deleteCustomerAddress({ customerId: customerId(state), customerAddressId: id }),
  failure: UserActions.deleteAddressFailure,
  answer: () => ({ message: 'success' }),
  *afterwards() {
    yield put(UserActions.deleteAddressSuccess());
  },
});

export const addAddress = request<{ data: AddressRequest }, Address>({
  name: 'Adding an address',
  call: async ({ data }) => readCustomerAddress(await BLCustomerRepository.addCustomerAddress(data)),
  *after() {
    yield* clicked(SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS);
    yield* reload();
  },
  answer: (address) => ({ address, message: 'success' }),
});

const changeAddress = request<{ data: AddressRequest }>({
  name: 'Changing an address',
  call: ({ data }) => BLCustomerRepository.updateCustomerAddress(data),
  refused: reload,
  *after() {
    yield* clicked(SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS);
    yield* reload();
  },
  answer: () => ({ message: 'successfully updated' }),
});

/** Address and callback are one level deeper than usual. */
export function* updateAddress({
  type,
  payload,
}: {
  type: string;
  payload: { data: { data: AddressRequest } };
}) {
  yield* changeAddress({ type, payload: payload.data });
}
