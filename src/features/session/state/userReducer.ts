import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { DeliveryPromise, PromiseRequest } from '@/models/DeliveryPromise';
import type { TokenRecord } from '@/storage/tokenStorage';
import type { Segmentation, UserFlags } from './UserActions';
import { UserActionTypes } from './UserActionTypes';

type Fields = Record<string, unknown>;

const { AUTH, USER, WALLET, PAYMENT, ADDRESSES, REFERRAL } = UserActionTypes;
const { SEGMENT_AMPLIANCE_VOCHER, INVOICEDETAILS } = UserActionTypes;

/** Each request by its name: its type, and where the slice keeps its answer. */
const REQUESTS = {
  profile: [USER.FETCH_USER_PROFILE, 'profile'],
  wallet: [WALLET.FETCH_WALLET, 'wallet'],
  payments: [PAYMENT.FETCH_USER_PAYMENT, 'payments'],
  setDefaultCard: [PAYMENT.FETCH_USER_SET_DEFAULT],
  deleteCard: [PAYMENT.FETCH_USER_DELETE_CARD],
  savedCards: [PAYMENT.FETCH_CUSTOMER_SAVED_CARD, 'savedCards'],
  addresses: [ADDRESSES.FETCH_USER_ADDRESSES, 'addresses'],
  billingAddresses: [ADDRESSES.FETCH_USER_BILLING_ADDRESSES, 'billingAddresses'],
  setDefaultAddress: [ADDRESSES.SET_ADDRESS_DEFAULT],
  deleteAddress: [ADDRESSES.DELETE_USER_ADDRESS],
  referral: [REFERRAL.FETCH_USER_REFERRAL, 'referral'],
  segmentVoucher: [SEGMENT_AMPLIANCE_VOCHER.FETCH, 'segmentVoucher'],
  invoiceDetails: [INVOICEDETAILS.FETCH, 'invoiceDetails'],
  estimate: [USER.FETCH_ESTIMATE, 'estimatedData'],
  deliveryPromise: [USER.FETCH_SLDP_ESTIMATE, 'deliveryPromise'],
} as const satisfies Record<string, readonly [type: string, place?: string]>;

export type UserRequestKind = keyof typeof REQUESTS;

export interface UserState extends Partial<UserFlags> {
  /** The Hybris root's session, a guest's or a shopper's. */
  token: Pick<TokenRecord, 'user_type' | 'username'> | null;
  /** The Broadleaf root's session; none for a guest. */
  loginResponse: Fields | null;
  profile: Fields | null;
  addresses: Fields[];
  billingAddresses: Fields[];
  payments: Fields[];
  savedCards: Fields[];
  wallet: Fields | null;
  referral: Fields | null;
  segmentVoucher: unknown;
  invoiceDetails: Fields | null;
  /** Delivery date for the chosen area. */
  estimatedData: unknown;
  /** Delivery dates by way of delivery: "HD", "CNC" or "PICKUP". */
  deliveryPromise: Partial<Record<PromiseRequest['order_delivery_type'], DeliveryPromise>> | null;
  segmentation: Segmentation | null;
  buyAgainProducts: Fields[] | null;
  loaders: Partial<Record<UserRequestKind, boolean>>;
  error: Partial<Record<UserRequestKind, string>>;
}

export const initialUserState: UserState = {
  token: null,
  loginResponse: null,
  profile: null,
  addresses: [],
  billingAddresses: [],
  payments: [],
  savedCards: [],
  wallet: null,
  referral: null,
  segmentVoucher: null,
  invoiceDetails: null,
  estimatedData: null,
  deliveryPromise: null,
  segmentation: null,
  buyAgainProducts: null,
  loaders: {},
  error: {},
};

type Place = keyof UserState;
type Row = readonly [type: string, place?: Place];

interface Outcome extends UnknownAction {
  payload: never;
  error: string;
}

/** Actions that put their payload into one place of the slice. */
const VALUES: [type: string, place: Place][] = [
  [AUTH.LOGIN_GUEST_SUCCESS, 'token'],
  [AUTH.LOGIN_USER_SUCCESS, 'token'],
  [AUTH.LOGIN_RESPONSE, 'loginResponse'],
  [PAYMENT.UPDATE_USER_PAYMENT, 'payments'],
  [USER.FETCH_USER_SEGMENTATION_DONE, 'segmentation'],
  [USER.FETCH_BUYAGAIN_PRODUCTS_DONE, 'buyAgainProducts'],
];

export const userReducer = createReducer(initialUserState, (builder) => {
  const follow = (kind: UserRequestKind, type: string, success: string, failure: string, place?: Place) =>
    builder
      .addCase(type, ({ loaders, error }) => {
        loaders[kind] = true;
        delete error[kind];
      })
      .addCase(success, (state, { payload }: Outcome) => {
        state.loaders[kind] = false;
        if (place) state[place] = payload;
      })
      .addCase(failure, (state, action: Outcome) => {
        state.loaders[kind] = false;
        state.error[kind] = action.error;
      });
  for (const kind of Object.keys(REQUESTS) as UserRequestKind[]) {
    const [type, place]: Row = REQUESTS[kind];
    follow(kind, type, `${type}_SUCCESS`, `${type}_FAILURE`, place);
  }
  for (const [type, place] of VALUES) {
    builder.addCase(type, (state, { payload }: Outcome) => {
      state[place] = payload;
    });
  }
  builder
    .addCase(AUTH.CLOSED, (state) => {
      state.token = null;
      state.loginResponse = null;
    })
    .addCase(USER.UPDATE_FLAG, (state, { payload }: Outcome) => Object.assign(state, payload));
});
