/** The Hybris back end's path for tokens. */
export const TOKEN_PATH = '/oauth/token';

export const GrantTypes = {
  clientCredentials: 'client_credentials',
  refreshToken: 'refresh_token',
  password: 'password',
} as const;

export const UserTypes = { guest: 'guest', registered: 'registered' } as const;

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
