/*
 * Reads the session's slice of the store for the rest of the app. Plain fields are returned as
 * they are stored, while the profile, the sign-in response and the addresses are stored as JSON
 * and turned into models on reading. Loading flags and errors fall back to false and an empty
 * string when the slice has no entry for them.
 */
import { createSelector } from '@reduxjs/toolkit';
import { Profile } from '@/features/account/models/Profile';
import { Address } from '@/models/Address';
import { type ModelClass, readModel, readModels } from '@/models/model';
import { shopperOf } from '@/store/shopper';
import { LoginResponse } from '../models/LoginResponse';
import { initialUserState, type UserState } from './userReducer';

interface State {
  user?: UserState;
}

const userOf = ({ user = initialUserState }: State): UserState => user;

const fieldSelector =
  <Place extends keyof UserState>(place: Place) =>
  (state: State): UserState[Place] =>
    userOf(state)[place];

/**
 * `createSelector` remembers the last result, so the same model instance comes back until the
 * stored JSON is replaced. Without JSON the result is null.
 */
const modelSelector = <M extends object>(place: 'profile' | 'loginResponse', type: ModelClass<M>) =>
  createSelector(fieldSelector(place), (json) => (json ? readModel(type, json) : null));

/**
 * Declared outside the object because `isEmployee` and `getUserMobileNumber` call it too, and so
 * share its remembered model.
 */
const getUserProfile = modelSelector('profile', Profile);

/** The current shopper, with the loaded data. */
export const UserSelector = {
  isUserLoggedIn: (state: State): boolean => shopperOf(state) !== '',
  getLoginResponse: modelSelector('loginResponse', LoginResponse),

  getUserProfile,
  getUserProfileLoading: (state: State): boolean => userOf(state).loaders.profile ?? false,
  getUserProfileError: (state: State): string => userOf(state).error.profile ?? '',
  isEmployee: (state: State): boolean => getUserProfile(state)?.overview?.isEmployee ?? false,
  getUserMobileNumber: (state: State): string => getUserProfile(state)?.mobileNumber ?? '',

  getUserAddresses: createSelector(fieldSelector('addresses'), (json) => readModels(Address, json)),
  getUserAddressesLoading: (state: State): boolean => userOf(state).loaders.addresses ?? false,
  getUserAddressesError: (state: State): string => userOf(state).error.addresses ?? '',

  getTierBenefitInfo: fieldSelector('tierBenefitInfo'),
  isTierOnboardingDone: fieldSelector('isTierOnboardingDone'),

  getBuyAgainProducts: fieldSelector('buyAgainProducts'),
  /**
   * The groups that decide a page's content: the same for all pages if the sign-in names some, else the
   * personalisation service's for this page.
   */
  getUserSegments(state: State, page = ''): readonly string[] {
    const { loginResponse, segmentation } = userOf(state);
    const groups = loginResponse?.customer_segment_ids as unknown[] | undefined;
    // An empty list counts as none and falls through to the page's segment. Ids become strings:
    // `[12, 7]` gives `['12', '7']`.
    if (groups?.length) return groups.map(String);
    const byPage = segmentation?.segmentation ?? {};
    // The first page is the default.
    const segment = page ? byPage[page] : Object.values(byPage)[0];
    // A named page without an entry gets no default: with `{ home: 'a' }`, page 'cart' gives `[]`,
    // and no page gives `['a']`.
    return segment ? [segment] : [];
  },

  getSLDPDeliveryPromiseData: fieldSelector('deliveryPromise'),
};
