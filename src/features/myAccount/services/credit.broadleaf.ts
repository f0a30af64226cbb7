import { type CreditMovement, MyCreditRepository } from '@/features/account/broadleaf/MyCreditRepository';
import { shopperNow } from '@/store/shopperNow';
import { readAmount } from '@/utils/money';
import { periodBegin } from '@/utils/periodBegin';
import { priceText } from '@/utils/priceText';
import { type Credit, UnreadableHistory } from './CreditTypes';

const PAGE_SIZE = 20;

/** The wallet is listed as an account too, and recognised by the length of its number. */
const WALLET_NUMBER_LENGTH = 16;

async function loadCreditAccount() {
  const { content = [] } = await MyCreditRepository.getWallet({ customerId: shopperNow() });
  return content.find(({ accountNumber }) => accountNumber.length !== WALLET_NUMBER_LENGTH);
}

const isReadable = ({ transactionType, amount, dateCreated = '' }: Partial<CreditMovement>): boolean =>
  ['CREDIT', 'DEBIT'].includes(transactionType ?? '') &&
  readAmount(amount?.amount) !== undefined &&
  !Number.isNaN(Date.parse(dateCreated));

export const credit: Credit = {
  balance: async () => priceText((await loadCreditAccount())?.balance.amount ?? 0),
  async history(months, page) {
    const account = await loadCreditAccount();
    if (!account) return {};
    const { content = [] } = await MyCreditRepository.getTransactions({
      customerId: shopperNow(),
      accountNumber: account.accountNumber,
    });
    if (!content.every(isReadable)) throw new UnreadableHistory();
    const since = periodBegin(months);
    const walletTransactions = content
      .filter(({ dateCreated }) => Date.parse(dateCreated) >= since)
      .sort((one, other) => Date.parse(other.dateCreated) - Date.parse(one.dateCreated))
      .slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE)
      .map(({ transactionId, transactionType, amount, orderNumber, dateCreated }) => ({
        requestId: orderNumber ?? transactionId,
        type: transactionType,
        amount: { value: amount.amount },
        transactionDate: dateCreated,
      }));
    return { walletTransactions: [{ walletTransactions }] };
  },
};
