/*
 * Reads the shopper's store credit and its history from the Broadleaf back end. Both start from
 * the first listed account whose number is not a wallet's; without one, the balance is zero and
 * the history is an empty record. The back end is asked for the transactions without a period or a
 * page, so the history is filtered, sorted and cut into pages here.
 */
import { type CreditTransaction, MyCreditRepository } from '@/features/account/broadleaf/MyCreditRepository';
import { isWalletNumber } from '@/features/cart/models/tenders.broadleaf';
import { customerId } from '@/features/session/broadleaf/customerId';
import { momentOf } from '@/utils/dates';
import { readAmount } from '@/utils/money';
import { periodBegin } from '@/utils/periodBegin';
import { priceText } from '@/utils/priceText';
import { readEach } from '@/utils/readEach';
import { type Credit, UnreadableHistory } from './CreditTypes';

const PAGE_SIZE = 20;

/** The wallet is listed as an account, too. */
async function loadNonWalletAccount() {
  const accounts = await MyCreditRepository.listCreditAccounts(customerId());
  return accounts.find(({ accountNumber }) => !isWalletNumber(accountNumber));
}

function readTransaction(transaction: CreditTransaction) {
  const { transactionId, transactionType = '', amount, orderNumber, dateCreated = '' } = transaction;
  const type = transactionType.toUpperCase();
  const value = readAmount(amount?.amount);
  // A minus sign says as much as a known type.
  const hasDirection = (value ?? 0) < 0 || ['CREDIT', 'DEBIT'].includes(type);
  // With an unknown type, -5 is accepted because its sign gives the direction, while 5 is refused.
  // A missing amount counts as 0 for the sign, so it needs its own test.
  if (!hasDirection || value === undefined || !momentOf(dateCreated)) {
    throw new Error('A credit transaction without a known type, amount or date');
  }
  return {
    requestId: orderNumber ?? transactionId,
    type,
    amount: { value },
    transactionDate: dateCreated,
  };
}

export const credit: Credit = {
  balance: async () => priceText((await loadNonWalletAccount())?.balance ?? 0),
  async history(months, page) {
    const account = await loadNonWalletAccount();
    if (!account) return {};
    const content = await MyCreditRepository.getTransactions(customerId(), account.accountNumber);
    const transactions = readEach(content, readTransaction);
    // An account without transactions is a valid, empty history. If there were some but none could
    // be read, an empty list would mislead the shopper.
    if (content.length > 0 && transactions.length === 0) throw new UnreadableHistory();
    const since = periodBegin(months);
    // The slice must come last, because pages count from 0 through the sorted period: page 1 takes
    // positions 20 to 39.
    const walletTransactions = transactions
      .filter(({ transactionDate }) => momentOf(transactionDate) >= since)
      .sort((one, other) => momentOf(other.transactionDate) - momentOf(one.transactionDate))
      .slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE);
    return { walletTransactions: [{ walletTransactions }] };
  },
};
