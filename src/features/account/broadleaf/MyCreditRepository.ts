import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';

interface Amount {
  amount: number;
}

export interface CreditTransaction {
  transactionId?: string;
  /** "CREDIT" or "DEBIT" */
  transactionType?: string;
  amount?: Partial<Amount>;
  orderNumber?: string;
  dateCreated?: string;
}

function read<Entry>(customerId: string, tail = ''): Promise<Entry[]> {
  const customer = `api/credit-account/customers/${encodeURIComponent(customerId)}`;
  return BLBrowseClient.get(`${customer}/store-credit-accounts${tail}`, undefined, {
    headers: blHeaders.context(),
    expects: 'list',
    isRepeatable: true,
  });
}

/** Store credit outside the wallet. */
export const MyCreditRepository = {
  listCreditAccounts: ({ customerId }: { customerId: string }) =>
    read<{ accountNumber: string; balance: Amount }>(customerId),
  getTransactions: ({ customerId, accountNumber }: { customerId: string; accountNumber: string }) =>
    read<CreditTransaction>(customerId, `/${encodeURIComponent(accountNumber)}/transactions`),
};
