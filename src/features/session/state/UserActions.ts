import { createAction } from '@reduxjs/toolkit';
import type { Profile } from '@/features/account/models/Profile';
import type { Address } from '@/models/Address';
import type { DeliveryPromise, PromiseRequest } from '@/models/DeliveryPromise';
import type { TokenRecord } from '@/storage/tokenStorage';
import type { RequestCallback, RequestResult } from '@/store/request';
import { outcomesOf, requestAction } from '@/store/requestAction';
import type { LoginResponse } from '../models/LoginResponse';

type Fields = Record<string, unknown>;
type Callback = (result: RequestResult & { profile?: Profile; loginResponse?: LoginResponse }) => void;

export interface ContinueSession {
  token: TokenRecord;
  /** True when the launch doesn't wait for the profile. */
  initialLaunch?: boolean;
  /** Called once the shopper is signed in and the profile has loaded or failed. */
  callback?: Callback;
  basketLogin?: boolean;
}

export interface Segmentation {
  /** Page id to value. */
  segmentation: Record<string, string>;
}

/** Facts that other features keep beside the session, and that end with it. */
export interface UserFlags {
  tierBenefitInfo: unknown;
  isTierOnboardingDone: boolean;
}

/** Delivery dates by way of delivery: "HD", "CNC" or "PICKUP". */
export type DeliveryPromises = Partial<Record<PromiseRequest['order_delivery_type'], DeliveryPromise>>;

const PREFIX = 'User/';
const action = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const request = <Payload = void, Answer = unknown>(name: string) =>
  requestAction<Payload, Answer>(PREFIX + name);

/** The store only knows whose session it is. Tokens stay with the session service. */
const session = (name: string) =>
  createAction(PREFIX + name, ({ user_type, username }: TokenRecord) => ({
    payload: { user_type, username },
  }));

/** Events of the session and of the shopper's data. */
export const UserActions = {
  loginGuestSuccess: session('LOGIN_GUEST_SUCCESS'),
  continueSession: action<ContinueSession>('CONTINUE_SESSION'),
  loginUserSuccess: session('LOGIN_USER_SUCCESS'),
  /** `isRefused`: the back end has ended the session already. */
  logoutUser: action<{ callback?: Callback; isRefused?: boolean }>('LOGOUT_USER'),
  /** Nobody is signed in any more. `RESET_USER_STATE` clears the shopper's data in the store. */
  closeSession: action('CLOSED'),
  /** The Broadleaf root's own session record. */
  loginSuccessResponse: action<Fields>('LOGIN_RESPONSE'),

  fetchUserProfile: Object.assign(
    createAction(`${PREFIX}FETCH_USER_PROFILE`, (callback?: Callback, isFromSignIn = false) => ({
      payload: { callback, isFromSignIn },
    })),
    outcomesOf<Profile>(`${PREFIX}FETCH_USER_PROFILE`),
  ),
  fetchUserAddresses: request<{ callback?: RequestCallback } | undefined, Address[]>('FETCH_USER_ADDRESSES'),

  fetchUserSegmentation: action('FETCH_USER_SEGMENTATION'),
  fetchUserSegmentationDone: action<Segmentation | null>('FETCH_USER_SEGMENTATION_DONE'),
  /** Resolves when the segments are there. */
  watchUserSegmentation: action<{ meta: { resolve: (value: true) => void } }>('WATCH_USER_SEGMENTATION'),
  fetchBuyAgainProducts: action('FETCH_BUYAGAIN_PRODUCTS'),
  fetchBuyAgainProductsDone: action<Fields[] | null>('FETCH_BUYAGAIN_PRODUCTS_DONE'),

  fetchEstimate: request<{ areaCode: string }>('FETCH_ESTIMATE'),
  fetchSLDPDeliveryPromise: action<{ data: PromiseRequest }>('FETCH_SLDP_ESTIMATE'),
  /** The other ways of delivery keep their dates. */
  deliveryPromised: action<DeliveryPromises>('DELIVERY_PROMISED'),

  updateFlags: action<Partial<UserFlags>>('UPDATE_FLAGS'),
};
