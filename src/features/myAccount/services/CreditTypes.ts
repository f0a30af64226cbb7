import type { WalletGateway } from '@/features/ovantiPay/services/WalletGatewayTypes';

export interface Credit {
  balance(): Promise<string>;
  /** Its history, in the form of a wallet's. */
  history: WalletGateway['history'];
}
