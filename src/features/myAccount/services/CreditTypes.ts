import type { WalletGateway } from '@/features/ovantiPay/services/WalletGatewayTypes';

export interface Credit {
  balance(): Promise<string>;
  /** How it came about, told as a wallet's history is. */
  history: WalletGateway['history'];
}
