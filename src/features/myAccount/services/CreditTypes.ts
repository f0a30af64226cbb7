import type { WalletService } from '@/features/ovantiPay/services/WalletServiceTypes';

/** Thrown for transactions that can't be shown: without them the history would seem complete, or even empty. */
export class UnreadableHistory extends Error {}

export interface Credit {
  balance(): Promise<string>;
  /** The credit's history, in the form of a wallet's. */
  history: WalletService['history'];
}
