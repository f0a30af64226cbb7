/*
 * Maps the account operations of the Hybris back end to functions that take a request and return
 * typed answers. The builders from `userCalls` turn an HTTP method, a call name and a path into a
 * function, and `tokenCall` does the same for the OAuth endpoint. Sign-in answers end as one
 * `TokenRecord` shape whichever endpoint gave them, and addresses and cards are read into models.
 * Profile and card writes are noted in `profileChanges` and `cardChanges`, and the matching reads
 * pass through the same objects, so reads and writes have to stay paired.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { ProfileOverview } from '@/features/account/models/ProfileOverview';
import { cardChanges } from '@/features/account/services/cardChanges';
import { profileChanges } from '@/features/account/services/profileChanges';
import { Address } from '@/models/Address';
import { type ModelClass, readModel } from '@/models/model';
import { PaymentCard } from '@/models/PaymentCard';
import type { TokenRecord } from '@/storage/tokenStorage';
import { readEach } from '@/utils/readEach';
import {
  createPostCall,
  createUserCall,
  type Fields,
  sitePath,
  type UserRequest,
  userPath,
} from './userCalls';

/**
 * The social sign-ins and the registration answer with these camel-case names, unlike
 * `/oauth/token`. Further fields come in through `Fields` and are copied into the record.
 */
interface SocialResponse extends Fields {
  accessToken: string;
  refreshToken: string;
}

/**
 * These values travel as request headers, not in the body or the query; see `loginWithApple` in
 * the repository.
 */
interface ApplePayload {
  authorizationCode: string;
  identityToken: string;
  /** The guest's. */
  accessToken: string;
  traceId: string;
}

/**
 * Makes `id` mandatory, because the card paths contain it and `cardChanges` notes the change under
 * it.
 */
type CardRequest = UserRequest & { id: string };

/** Converts the tokens' camel-case names to the standard's, which the session uses. */
async function toTokenRecord(response: Promise<SocialResponse>): Promise<TokenRecord> {
  // Takes the running call itself, so a failed request rejects here unchanged and no record is
  // built.
  const tokens = await response;
  const { accessToken: access_token, refreshToken: refresh_token } = tokens;
  // The order decides who wins: 'registered' is a default that the answer's own `user_type`
  // replaces, while the two renamed tokens come last. `{ accessToken: 'a', refreshToken: 'r' }`
  // gives `access_token: 'a'` and `refresh_token: 'r'`, with the camel-case originals still beside
  // them.
  return { user_type: 'registered', ...tokens, access_token, refresh_token };
}

const toAddress = async (response: Promise<Fields>) => readModel(Address, await response);
const readList = <M extends object>(type: ModelClass<M>, records: Fields[]): M[] =>
  readEach(records, (record) => readModel(type, record));

/** An answer without a token signs nobody in, whatever else it says. */
const TOKEN = ['accessToken'];

/**
 * The first call fixes the name of the operation, the second sends the form. This endpoint already
 * answers with `access_token`, so the result needs no `toTokenRecord`, and `expects` uses that
 * spelling where `TOKEN` has the camel-case one. Without a country no query parameters are passed.
 */
const tokenCall =
  (apiName: 'login' | 'guestLogin' | 'refreshToken') =>
  (form: Fields, country?: string): Promise<TokenRecord> =>
    CommerceClient.post('/oauth/token', form, country ? { country } : undefined, {
      apiName: callNames.users[apiName],
      isRepeatable: true,
      expects: ['access_token'],
    });

/**
 * The calls from here to `loginWithApple` are the bare requests. `UserRepository` offers them only
 * wrapped, with their answers converted or the noted changes taken into account, so use the
 * wrapped ones elsewhere.
 */
const getProfile = createUserCall('get', 'getProfile', userPath());
const updateProfile = createUserCall('patch', 'updateProfile', userPath());
const getAddresses = createUserCall('get', 'getAddress', userPath('/addresses'), 'list');
const preferCard = createPostCall('updatePaymentCardStatus', userPath('/setDefaultPayment/{id}'));
const deleteCard = createUserCall('delete', 'deletePaymentCard', userPath('/paymentdetails/{id}'));
const getCards = createUserCall('get', 'getPayments', userPath('/paymentdetails'), 'list');
const loginWithApple = createUserCall('post', 'loginWithApple', sitePath('users/loginApple'), TOKEN);

/** The shopper's account at the Hybris back end. Both roots use it. */
export const UserRepository = {
  // Sign-in and registration
  login: tokenCall('login'),
  loginGuest: tokenCall('guestLogin'),
  refreshToken: tokenCall('refreshToken'),
  loginWithFacebook: (request: UserRequest) =>
    toTokenRecord(
      createPostCall('loginWithFacebook', sitePath('users/loginFacebook'), TOKEN)<SocialResponse>(request),
    ),
  // Taking `payload` out of the request keeps the identity token and the codes from being passed
  // on with the path and query parameters; they go into the headers alone.
  loginWithApple: ({ payload, ...request }: UserRequest & { payload: ApplePayload }) => {
    const headers = {
      authorization_code: payload.authorizationCode,
      identity_token: payload.identityToken,
      access_token: payload.accessToken,
      'X-Trace-ID': payload.traceId,
    };
    return toTokenRecord(loginWithApple<SocialResponse>(request, headers));
  },
  registerUser: (request: UserRequest) =>
    toTokenRecord(createUserCall('post', 'registerUser', sitePath('users'), TOKEN)<SocialResponse>(request)),

  // One-time codes
  getOTP: createPostCall('getOTP', userPath('/verify/mobile/otp')),
  getOTPNew: createPostCall('getOTPNew', userPath('/verify/mobile/otp', 'v3')),
  getOTPGuest: createPostCall('getOTPGuest', sitePath('verify/mobile/otp')),
  verifyOTP: createPostCall('verifyOTP', userPath('/verify/mobile/verifyOtp')),
  verifyOTPNew: createPostCall('verifyOTPNew', userPath('/verify/mobile/verifyOtp', 'v3')),
  verifyOTPGuest: createPostCall('verifyOTPGuest', sitePath('verify/mobile/verifyOtp')),
  verifyMobile: createPostCall('verifyMobile', userPath('/verify/device/verifyOtp')),
  moveMobile: createPostCall('confirmDuplicateMobileNumberUpdate', userPath('/mobile/forceupdate', 'v3')),
  withdrawMobileMove: createPostCall(
    'cancelDuplicateMobileNumberUpdate',
    userPath('/mobile/cancelupdate', 'v3'),
  ),

  // Profile, passwords, end of the account
  getProfile: async (request: UserRequest): Promise<Fields> =>
    profileChanges.applyTo(await getProfile(request)),
  getProfileOverview: async (request: UserRequest): Promise<ProfileOverview> =>
    readModel(
      ProfileOverview,
      await createPostCall('getProfileOverview', userPath('/landingPage', 'v3'), 'record')(request),
    ),
  // `noteSaved` gets the pending call together with the data sent, and `getProfile` above later
  // applies what was noted to the profile it loads. A profile update that bypasses this method
  // would be missing from that.
  updateProfile: (request: UserRequest): Promise<Fields> =>
    profileChanges.noteSaved(updateProfile(request), request.data),
  changePassword: createPostCall('changePassword', userPath('/password')),
  forgotPassword: createPostCall('forgotPassword', sitePath('users/forgottenpasswordtokens')),
  resetPassword: createUserCall('post', 'resetPassword', sitePath('users/password/reset')),
  deleteAccount: createPostCall('deleteAccount', userPath('/delete-account')),
  getDeletionReasons: createUserCall('get', 'getDeletionReasons', userPath('/deletion-reasons'), 'list'),

  // Addresses
  getAddresses: async (request: UserRequest): Promise<Address[]> =>
    readList(Address, await getAddresses<Fields[]>(request)),
  getAddress: (request: UserRequest) =>
    toAddress(createUserCall('get', 'getUpdatedAddress', userPath('/addresses/{id}'))(request)),
  // `action` becomes part of the path and is removed from the request. Encoding keeps it a single
  // segment: `a/b` turns into `a%2Fb`. The `{id}` beside it stays a placeholder for the request's
  // id.
  updateAddresStatus: ({ action, ...request }: UserRequest & { action: string }) =>
    toAddress(
      createPostCall(
        'updateAddresStatus',
        userPath(`/addresses/{id}/${encodeURIComponent(action)}`),
      )(request),
    ),
  // Returns the answer as an `Address` model, whereas `updateAddress` and `deleteAddress` hand on
  // the plain answer.
  addAddress: (request: UserRequest) =>
    toAddress(createUserCall('post', 'addAddress', userPath('/addresses'))(request)),
  updateAddress: createUserCall('put', 'updateAddress', userPath('/addresses/{id}')),
  // Callers give the fields as `params`, but they are sent as `data`: `{ id: '7', params: { x: 1 }
  // }` becomes `{ id: '7', data: { x: 1 } }`. Anything else in the request is dropped.
  setDefaultAddress: ({ id, params: data }: UserRequest) =>
    createUserCall('patch', 'setDefaultAddress', userPath('/addresses/{id}'))({ id, data }),
  deleteAddress: createUserCall('delete', 'deleteAddress', userPath('/addresses/{id}')),

  // Cards and money
  getSavedCards: async (request: UserRequest): Promise<PaymentCard[]> =>
    readList(PaymentCard, cardChanges.applyTo(await getCards<Fields[]>(request))),
  // The id is passed separately because the note needs to know which card became the default.
  // `getSavedCards` applies such notes to the raw records, before they are read into models.
  updatePaymentCardStatus: (request: CardRequest) =>
    cardChanges.noteDefaultAfter(preferCard(request), request.id),
  // Works like the default card above, except that it notes a removal.
  deletePaymentCard: (request: CardRequest) => cardChanges.noteRemovalAfter(deleteCard(request), request.id),
  getWallet: createUserCall('get', 'getWallet', userPath('/getWallet')),
  getUserReferrals: createUserCall(
    'get',
    'getUserReferrals',
    userPath('/getReferralTransactionDetails'),
    'record',
    'missing',
  ),

  // Purchases
  fetchBuyAgainProducts: createUserCall('get', 'fetchBuyAgainProducts', userPath('/buyAgain')),

  // Onboarding
  updateTierOnboarding: createPostCall('updateTierOnboarding', userPath('/tierOnboarding')),
  updateCbccApprovalOnboardStatus: createPostCall(
    'updateCbccApprovalOnboardStatus',
    userPath('/cbccApprovalOnboarding'),
  ),

  // Phones
  addNotificationDevice: createPostCall('addNotificationDevice', userPath('/addNotifDevice')),
  removeNotificationDevice: createPostCall('removeNotificationDevice', userPath('/removeNotifDevice')),
};
