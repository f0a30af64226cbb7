/** The Hybris back end's path for tokens. */
export const TOKEN_PATH = '/oauth/token';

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
  InvalidGrantError: 'InvalidGrantError',
  InvalidTokenError: 'InvalidTokenError',
  UnAuthorised: 'UnauthorizedError',
  PasswordMismatchError: 'PasswordMismatchError',
  CartError: 'CartError',
  InsufficientStockError: 'InsufficientStockError',
  ForbiddenError: 'ForbiddenError',
  /** Found in the `reason` of an error entry, not in its `type`. */
  CartNotFound: 'notFound',
  InvalidTerritoryError: 'InvalidTerritoryError',
  UnknownIdentifierError: 'UnknownIdentifierError',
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
  'IllegalStateError',
  'ModelRemovalError',
  'NullPointerError',
  'JaloObjectNoLongerValidError',
  'YNoSuchEntityError',
  'ModelSavingError',
  'NumberFormatError',
];
