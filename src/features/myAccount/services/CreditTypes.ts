import type { WalletGateway } from '@/features/ovantiPay/services/WalletGatewayTypes';

export interface Credit {
  balance(): Promise<string>;
  /** The credit's history, in the form of a wallet's. */
  history: WalletGateway['history'];
}
