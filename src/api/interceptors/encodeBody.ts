/*
 * Decides from a call's path and method whether its body travels as a URL-encoded form or as JSON,
 * and prepares the call accordingly. A table of rules holds the decision, isFormCall looks for one
 * that fits, and encodeBody applies the result by changing the given config in place.
 */
import type { CallConfig } from '../ApiClient';
import { CONTENT_TYPE_HEADER, ContentTypeHeader } from '../HeaderConstants';
import { urlEncode } from '../urlEncode';

type PathTest = (path: string) => boolean;

/**
 * The parts are fixed when the table is built and the path comes with each call. One matching part
 * is enough, and case counts.
 */
const contains =
  (...parts: string[]): PathTest =>
  (path) =>
    parts.some((part) => path.includes(part));
/**
 * For paths where a longer address means another call: "/users" fits "en/users" but not
 * "en/users/current".
 */
const endsWith =
  (...ends: string[]): PathTest =>
  (path) =>
    ends.some((end) => path.endsWith(end));

/** The calls that the back end reads as forms. All others are JSON. */
const FORM_CALLS: { path: PathTest; except?: PathTest; method?: 'post' | 'patch' }[] = [
  { path: contains('/oauth/token') },
  {
    path: contains(
      '/entries',
      '/buynow-add',
      '/postBillingSavedCard',
      '/password',
      '/setDefaultPayment',
      '/addresses',
      '/pincode',
      '/regions',
      '/areas',
      '/getAllCountries',
      '/paymentdetails',
      '/vouchers',
      '/forgottenpasswordtokens',
      '/loginFacebook',
      '/outofstockNotifyEmail',
      '/updateReviewUsefullness',
      '/addNotifDevice',
      '/removeNotifDevice',
      '/delete-account',
    ),
  },
  { path: contains('/remove'), except: contains('/removeentries', '/wishlist/current/removeProduct') },
  { path: contains('/addProduct'), except: contains('addProductsToCart') },
  { path: contains('/users/'), method: 'patch' },
  { path: endsWith('/users'), method: 'post' },
  {
    path: contains(
      '/verify/mobile/otp',
      '/verify/mobile/verifyOtp',
      '/verify/device/verifyOtp',
      '/mobile/forceupdate',
    ),
    method: 'post',
  },
  { path: contains('/loyalty'), except: endsWith('/createLoyaltyAccount', '/loyaltyPassUrl') },
  { path: endsWith('/carts'), except: contains('/removeentries') },
  { path: endsWith('/reviews', '/landingPage', '/selectWallet') },
  { path: contains('/cmsPage', '/storeLocator'), method: 'post' },
];

/**
 * One fitting rule makes the call a form. An exception cancels only its own rule, so another rule
 * may still claim the path.
 */
export function isFormCall(url = '', method = 'get'): boolean {
  // With the query left on, the rules for path endings would miss "/carts?fields=FULL".
  const path = url.split('?')[0];
  return FORM_CALLS.some(
    (rule) =>
      rule.path(path) && !rule.except?.(path) && (!rule.method || rule.method === method.toLowerCase()),
  );
}

/**
 * Arrays, strings, null and class instances such as FormData fail this test, so they are passed on
 * as they are.
 */
const isPlainObject = (body: unknown): body is object =>
  typeof body === 'object' && body !== null && Object.getPrototypeOf(body) === Object.prototype;

/**
 * Sets the content type and encodes the fields of a form call, so that repositories need not know which calls are
 * forms.
 */
export function encodeBody(config: CallConfig): CallConfig {
  const isForm = isFormCall(config.url, config.method);
  config.headers.set(CONTENT_TYPE_HEADER, isForm ? ContentTypeHeader.urlEncoded : ContentTypeHeader.json);
  // A repeated call may bring a body that is already encoded. That is a string by then, so it is
  // not encoded twice.
  if (isForm && isPlainObject(config.data)) config.data = urlEncode(config.data);
  return config;
}
