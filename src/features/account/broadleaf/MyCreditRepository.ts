import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { listIn } from '@/utils/listIn';

interface Amount {
  amount: number;
}

interface Page<Entry> {
  content: Entry[];
}

export interface CreditTransaction {
  transactionId?: string;
  /** "CREDIT" or "DEBIT" */
  transactionType?: string;
  amount?: Partial<Amount>;
  orderNumber?: string;
  dateCreated?: string;
}

async function read<Entry>(customerId: string, tail = ''): Promise<Page<Entry>> {
  const customer = `api/credit-account/customers/${encodeURIComponent(customerId)}`;
  const response = await BLBrowseClient.get<object>(`${customer}/store-credit-accounts${tail}`, undefined, {
    headers: blHeaders.context(),
    isRepeatable: true,
  });
  return { content: listIn<Entry>(response) ?? [] };
}

/** Store credit outside the wallet. */
export const MyCreditRepository = {
  listCreditAccounts: ({ customerId }: { customerId: string }) =>
    read<{ accountNumber: string; balance: Amount }>(customerId),
  getTransactions: ({ customerId, accountNumber }: { customerId: string; accountNumber: string }) =>
    read<CreditTransaction>(customerId, `/${encodeURIComponent(accountNumber)}/transactions`),
};
