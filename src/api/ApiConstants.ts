/** The Hybris back end's path for tokens. */
export const TOKEN_PATH = '/oauth/token';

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
