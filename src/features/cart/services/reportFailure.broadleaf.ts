import { trackCartError } from '../broadleaf/trackCartError';

/** The checkout tells itself why it does not start. */
export const reportFailure = (error: unknown, name: string): void => {
  if (name !== 'startCheckout') trackCartError(error, name);
};
