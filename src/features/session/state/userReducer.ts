import { createReducer } from '@reduxjs/toolkit';
import type { TokenRecord } from '@/storage/tokenStorage';
import { keepResponses } from '@/store/requestAction';
import { type DeliveryPromises, type Segmentation, UserActions, type UserFlags } from './UserActions';

type Fields = Record<string, unknown>;

export interface UserState extends Partial<UserFlags> {
  /** The Hybris root's session, a guest's or a shopper's. */
  token: Pick<TokenRecord, 'user_type' | 'username'> | null;
  /** The Broadleaf root's session; none for a guest. */
  loginResponse: Fields | null;
  profile: Fields | null;
  addresses: Fields[];
  /** Delivery date for the chosen area. */
  estimate: unknown;
  deliveryPromise: DeliveryPromises | null;
  segmentation: Segmentation | null;
  buyAgainProducts: Fields[] | null;
  loaders: { profile?: boolean; addresses?: boolean };
  error: { profile?: string; addresses?: string };
}

export const initialUserState: UserState = {
  token: null,
  loginResponse: null,
  profile: null,
  addresses: [],
  estimate: null,
  deliveryPromise: null,
  segmentation: null,
  buyAgainProducts: null,
  loaders: {},
  error: {},
};

export const userReducer = createReducer(initialUserState, (builder) => {
  keepResponses(builder, {
    profile: UserActions.fetchUserProfile,
    addresses: UserActions.fetchUserAddresses,
    estimate: UserActions.fetchEstimate,
  });
  for (const action of [UserActions.loginGuestSuccess, UserActions.loginUserSuccess]) {
    builder.addCase(action, (state, { payload }) => {
      state.token = payload;
    });
  }
  builder
    .addCase(UserActions.loginSuccessResponse, (state, { payload }) => {
      state.loginResponse = payload;
    })
    .addCase(UserActions.fetchUserSegmentationDone, (state, { payload }) => {
      state.segmentation = payload;
    })
    .addCase(UserActions.fetchBuyAgainProductsDone, (state, { payload }) => {
      state.buyAgainProducts = payload;
    })
    .addCase(UserActions.deliveryPromised, (state, { payload }) => {
      state.deliveryPromise = { ...state.deliveryPromise, ...payload };
    })
    .addCase(UserActions.closeSession, (state) => {
      state.token = null;
      state.loginResponse = null;
    })
    .addCase(UserActions.updateFlags, (state, { payload }) => Object.assign(state, payload));
});
