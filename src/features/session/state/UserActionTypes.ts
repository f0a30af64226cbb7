/**
 * Builds a nested table of action type strings when the module loads, with one branch for each
 * area. Plain names go straight to `group`, while `requests` first adds two outcome names to each
 * of its names and then hands the longer list to `group`. A branch with both kinds spreads the two
 * results into one object. A name has to be unique only within its branch.
 */
const PREFIX = 'User/';

/**
 * Maps names to strings: `group('REVIEW', ['POST'])` gives `{ POST: 'User/REVIEW/POST' }`. The
 * area in the middle keeps the `FETCH` of REVIEW apart from that of PURCHASE. The cast restores
 * the literal keys, which `Object.fromEntries` loses.
 */
const group = <const Name extends string>(name: string, members: readonly Name[]): Record<Name, string> =>
  Object.fromEntries(members.map((member) => [member, `${PREFIX}${name}/${member}`])) as Record<Name, string>;

/**
 * Has to list the same suffixes that `requests` appends. One left out there would still compile,
 * and its key would read as undefined.
 */
type Outcomes<Name extends string> = Name | `${Name}_SUCCESS` | `${Name}_FAILURE`;

/** Requests with their two outcomes. */
const requests = <const Name extends string>(
  name: string,
  members: readonly Name[],
): Record<Outcomes<Name>, string> =>
  group(
    name,
    members.flatMap((member): Outcomes<Name>[] => [member, `${member}_SUCCESS`, `${member}_FAILURE`]),
  );

/** Events of the session and of the shopper's data. */
export const UserActionTypes = {
  AUTH: {
    ...group('AUTH', [
      'LOGIN_GUEST',
      'LOGIN_GUEST_SUCCESS',
      'LOGIN_USER_SUCCESS',
      'LOGOUT_USER',
      'SAVE_USER_TOKEN',
      'LOGIN_RESPONSE',
      'CLOSED',
    ]),
  },
  USER: {
    ...requests('USER', ['FETCH_USER_PROFILE', 'FETCH_ESTIMATE', 'FETCH_SLDP_ESTIMATE']),
    ...group('USER', [
      'FETCH_USER_SEGMENTATION',
      'FETCH_USER_SEGMENTATION_DONE',
      'WATCH_USER_SEGMENTATION',
      'FETCH_BUYAGAIN_PRODUCTS',
      'FETCH_BUYAGAIN_PRODUCTS_DONE',
      'UPDATE_CBCC_APPROVAL_ONBOARD_STATUS',
      'UPDATE_CUSTOMER_CNC_STORE',
      'UPDATE_FLAG',
    ]),
  },
  WALLET: requests('WALLET', ['FETCH_WALLET']),
  PAYMENT: {
    ...requests('PAYMENT', [
      'FETCH_USER_PAYMENT',
      'FETCH_USER_SET_DEFAULT',
      'FETCH_USER_DELETE_CARD',
      'FETCH_CUSTOMER_SAVED_CARD',
    ]),
    ...group('PAYMENT', ['UPDATE_USER_PAYMENT']),
  },
  ADDRESSES: {
    ...requests('ADDRESSES', [
      'FETCH_USER_ADDRESSES',
      'SET_ADDRESS_DEFAULT',
      'DELETE_USER_ADDRESS',
      'FETCH_USER_BILLING_ADDRESSES',
    ]),
    ...group('ADDRESSES', [
      'ADD_USER_ADDRESS',
      'UPDATE_USER_ADDRESS',
      'FETCH_USER_UPDATED_ADDRESSES',
      'UPDATED_ADDRESSES_STATUS',
    ]),
  },
  REFERRAL: requests('REFERRAL', ['FETCH_USER_REFERRAL']),
  SEGMENT_AMPLIANCE_VOCHER: requests('SEGMENT_AMPLIANCE_VOCHER', ['FETCH']),
  PURCHASE: group('PURCHASE', ['FETCH']),
  CONCEPTSLIST: group('CONCEPTSLIST', ['FETCH']),
  INVOICEDETAILS: requests('INVOICEDETAILS', ['FETCH']),
  REVIEW: group('REVIEW', ['FETCH', 'POST']),
  OFFLINERECEIPT: group('OFFLINERECEIPT', ['FETCH']),
} as const;
