import type { WalletService } from '@/features/ovantiPay/services/WalletServiceTypes';

export interface Credit {
  balance(): Promise<string>;
  /** The credit's history, in the form of a wallet's. */
  history: WalletService['history'];
}
