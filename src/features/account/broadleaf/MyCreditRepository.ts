import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { type Amount, readAmount } from '@/utils/money';

export interface CreditTransaction {
  transactionId?: string;
  /** "CREDIT" or "DEBIT" */
  transactionType?: string;
  amount?: { amount?: number };
  orderNumber?: string;
  dateCreated?: string;
}

export interface CreditAccount {
  accountNumber: string;
  balance: number;
}

const read = <Entry>(customerId: string, tail = ''): Promise<Entry[]> =>
  BLBrowseClient.get(
    `api/credit-account/customers/${encodeURIComponent(customerId)}/store-credit-accounts${tail}`,
    undefined,
    { headers: blHeaders.context(), expects: 'list', mayBeNone: 'missing', isRepeatable: true },
  );

/** The shopper's credit: the wallet, and what is outside it. */
export const MyCreditRepository = {
  async listCreditAccounts(customerId: string): Promise<CreditAccount[]> {
    const accounts = await read<{ accountNumber?: string; balance?: Amount }>(customerId);
    return accounts.map(({ accountNumber = '', balance }) => ({
      accountNumber,
      balance: readAmount(balance) ?? 0,
    }));
  },
  getTransactions: (customerId: string, accountNumber: string): Promise<CreditTransaction[]> =>
    read(customerId, `/${encodeURIComponent(accountNumber)}/transactions`),
};
