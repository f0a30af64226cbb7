import type { Statement } from '../models/walletHistory';

export type Fields = Record<string, unknown>;

/** Error code for shoppers without a wallet. */
export const NO_WALLET = 'user.wallet.not.exists';

/** The shopper's wallet, at either back end. */
export interface WalletService {
  balance(): Promise<Fields>;
  /** What expires within some days. */
  expiring(days: number): Promise<Fields>;
  pendingCashback(): Promise<Fields>;
  /** Turns a paper voucher into credit: each call counts, so none is ever repeated by itself. */
  addVoucher(dcnId: string): Promise<Fields>;
  /** Pages count from 0. */
  history(months: number, page: number): Promise<Statement>;
}
