import type { WalletService } from '@/features/ovantiPay/services/WalletServiceTypes';

/** Thrown if the app can read none of the transactions: the credit has a history, but there is nothing to show. */
export class UnreadableHistory extends Error {}

export interface Credit {
  balance(): Promise<string>;
  /** The credit's history, in the form of a wallet's. */
  history: WalletService['history'];
}
