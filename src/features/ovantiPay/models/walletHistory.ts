import { model, one, readModel, text } from '@/models/model';
import { Price } from '@/models/Price';
import { DateUtil } from '@/utils/DateUtil';
import { momentOf } from '@/utils/dates';

/** Money that came into the wallet or went out of it. */
export class IndividualTransaction extends model('IndividualTransaction', {
  amount: one(() => Price),
  requestId: text(),
  transactionDate: text(),
  type: text(),
}) {
  /** Its place in the history, because two refunds of one order may be equal. */
  id = '';

  get isSpent(): boolean {
    return this.type === 'DEBIT' || this.amount.value < 0;
  }
  get unsignedAmount(): number {
    return Math.abs(this.amount.value);
  }
  get formattedTransactionDate(): string {
    return DateUtil.dayMonthYear(this.transactionDate);
  }
  get formattedOrderNumber(): string {
    return this.requestId && `\u2066#${this.requestId}\u2069`;
  }
}

/** Transactions, which may be grouped by month. */
export interface Statement {
  walletTransactions?: { walletTransactions?: object[]; amount?: unknown }[];
}

/** All movements on a page of the statement, newest first. */
export function movementsOf(statement?: Statement): IndividualTransaction[] {
  return (statement?.walletTransactions ?? [])
    .flatMap((entry) => entry.walletTransactions ?? (entry.amount === undefined ? [] : entry))
    .map((json) => readModel(IndividualTransaction, json))
    .sort((one, other) => momentOf(other.transactionDate) - momentOf(one.transactionDate));
}
