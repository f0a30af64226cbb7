import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { listIn } from '@/utils/listIn';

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

/** A record without a list means that there are none. */
async function read<Entry>(customerId: string, tail = ''): Promise<Entry[]> {
  const customer = `api/credit-account/customers/${encodeURIComponent(customerId)}`;
  const response = await BLBrowseClient.get<object>(`${customer}/store-credit-accounts${tail}`, undefined, {
    headers: blHeaders.context(),
    isRepeatable: true,
  });
  return listIn<Entry>(response) ?? [];
}

/** Store credit outside the wallet. */
export const MyCreditRepository = {
  listCreditAccounts: ({ customerId }: { customerId: string }) =>
    read<{ accountNumber: string; balance: Amount }>(customerId),
  getTransactions: ({ customerId, accountNumber }: { customerId: string; accountNumber: string }) =>
    read<CreditTransaction>(customerId, `/${encodeURIComponent(accountNumber)}/transactions`),
};
