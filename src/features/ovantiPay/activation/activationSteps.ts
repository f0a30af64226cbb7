import type { LookUp } from '@/features/loyalty/services/LoyaltyServiceTypes';
import { AccountEnquiryStatus as Found } from '@/models/Loyalty';

/** Page from which the activation was opened. */
export type ActivationOrigin = 'wallet' | 'basket' | 'refund';

/** The open sheet. */
export type ActivationStep =
  /** The shopper enters a number and confirms it. */
  | 'number'
  /** No membership has the shopper's number: start with it, or with another one. */
  | 'ownNumber'
  /** A membership was found that can be linked. */
  | 'found'
  /** The number for a new membership is chosen, although one was found. */
  | 'newNumber'
  /** The owner of the found membership gets a code. */
  | 'code'
  | 'refused'
  | 'creating'
  | 'done';

export function stepAfter(lookUp: Pick<LookUp, 'accountEnquiryResult'> | undefined): ActivationStep {
  if (lookUp?.accountEnquiryResult === Found.UnLinkedAccount) return 'found';
  return lookUp?.accountEnquiryResult === Found.NoAccount ? 'ownNumber' : 'refused';
}

/** Basket and refund end with the progress of the new wallet, other pages with its advantages. */
export const resultStep = (origin: ActivationOrigin): ActivationStep =>
  origin === 'wallet' ? 'done' : 'creating';
