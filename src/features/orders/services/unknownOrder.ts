/** Error for orders that don't exist, or belong to somebody else. */
export const UNKNOWN_ORDER = 'UnknownOrder';
