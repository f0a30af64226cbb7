import { isHybris } from '@/root';

const paths = isHybris
  ? {
      LOGIN_URI: '/oauth/token',
      LOGIN_FB_URI: '/loginFacebook',
      TOKEN_URI: '/oauth/token',
    }
  : {
      LOGIN_URI: 'auth/login',
      LOGIN_FB_URI: '/customer/loginFacebook',
      TOKEN_URI: 'auth/oauth/token',
    };
export const { LOGIN_URI, LOGIN_FB_URI, TOKEN_URI } = paths;

export const GrantTypes = {
  clientCredentials: 'client_credentials',
  refreshToken: 'refresh_token',
  password: 'password',
} as const;

export const UserTypes = { guest: 'guest', registered: 'registered' } as const;

export const ReportingErrorTypes = {
  UI_CART_FAILED_ERROR: 'UI_CART_FAILED_ERROR',
  API_CART_FAILED_ERROR: 'API_CART_FAILED_ERROR',
} as const;

export const ReportingErrorCategories = { TIME_REPORT: 'TIME_REPORT', API_REPORT: 'API_REPORT' } as const;

/** Names of the commerce back end's error types. */
export const HybrisErrorTypes = {
  AccessDeniedError: 'AccessDeniedError',
  DuplicateUidError: 'DuplicateUidError',
  FacebookOAuthError: 'FacebookOAuthError',
  InvalidGrantError: 'InvalidGrantError',
  InvalidResourceError: 'InvalidResourceError',
  InvalidTokenError: 'InvalidTokenError',
  UnAuthorised: 'UnauthorizedError',
  PasswordMismatchError: 'PasswordMismatchError',
  ValidationError: 'ValidationError',
  IllegalStateError: 'IllegalStateError',
  ModelRemovalError: 'ModelRemovalError',
  NullPointerError: 'NullPointerError',
  CartError: 'CartError',
  JaloObjectNoLongerValidError: 'JaloObjectNoLongerValidError',
  YNoSuchEntityError: 'YNoSuchEntityError',
  ModelSavingError: 'ModelSavingError',
  NumberFormatError: 'NumberFormatError',
  InsufficientStockError: 'InsufficientStockError',
  ForbiddenError: 'ForbiddenError',
  /** Found in the `reason` of an error entry, not in its `type`. */
  CartNotFound: 'notFound',
  InvalidTerritoryError: 'InvalidTerritoryError',
} as const;

/** Messages of refused calls that are no fault. */
export const HybrisErrorCodes = { VoucherNotFound: 'voucher.not.found' } as const;

/** Codes of refused changes to a shopper's lists. */
export const MyListErrorCodes = {
  WishListExist: 'WishListExist',
  WishListNoExists: 'WishListNoExists',
  WishListEntryCountexceeds: 'WishListEntryCountexceeds',
  WishListCountexceeds: 'WishListCountexceeds',
  WishListProductNotFound: 'WishListProductNotFound',
} as const;

/** Error for orders that don't exist, or belong to somebody else. */
export const UNKNOWN_ORDER = 'UnknownOrder';

/** Error types whose message is useless for shoppers. */
export const HybrisIgnoreErrorTypes: readonly string[] = [
  HybrisErrorTypes.IllegalStateError,
  HybrisErrorTypes.ModelRemovalError,
  HybrisErrorTypes.NullPointerError,
  HybrisErrorTypes.JaloObjectNoLongerValidError,
  HybrisErrorTypes.YNoSuchEntityError,
  HybrisErrorTypes.ModelSavingError,
  HybrisErrorTypes.NumberFormatError,
];

export const HEADER_TYPE_VALUE = {
  fromURL: 'application/x-www-form-urlencoded',
  bearer: 'Bearer ',
} as const;
