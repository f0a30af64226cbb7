import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { priceText } from '@/utils/priceText';
import type { Credit, Movement } from './CreditTypes';

interface Price {
  formattedValue?: string;
}
interface Entry {
  type?: string;
  amount?: Price;
  requestId?: string;
  transactionDate?: string;
}

const NO_CREDIT_YET = 'user.wallet.not.exists';

const store = () => StoreProviderService.getStore();

/** The statement comes month by month, newest first. */
const movementsOf = (months: { walletTransactions?: Entry[] }[]): Movement[] =>
  months
    .flatMap(({ walletTransactions = [] }) => walletTransactions)
    .map(({ type, amount, requestId = '', transactionDate = '' }) => ({
      id: requestId,
      date: transactionDate,
      isSpent: type === 'DEBIT',
      amount: amount?.formattedValue ?? '',
    }));

/** Resolves with what the slice holds once the request has ended. */
const answered = (ask: (onCallback: (result: { status: boolean; message: string }) => void) => object) =>
  new Promise<void>((resolve, reject) =>
    store().dispatch(
      ask(({ status, message }) => (status ? resolve() : reject(new Error(message)))) as { type: string },
    ),
  );

export const credit: Credit = {
  hasHistory: true,
  async balance() {
    try {
      await answered((onCallback) => UserActions.fetchWallet({ onCallback }));
    } catch (error) {
      if (messageOf(error) === NO_CREDIT_YET) return priceText(0);
      throw error;
    }
    const wallet = UserSelector.getWallet(store().getState()) as { totalCredit?: Price } | null;
    return wallet?.totalCredit?.formattedValue ?? '';
  },
  async history(durationInMonths) {
    await answered((onCallback) => UserActions.fetchWalletTransactions({ durationInMonths, onCallback }));
    const statement = UserSelector.getTransactionHistory(store().getState());
    return movementsOf((statement?.walletTransactions ?? []) as { walletTransactions?: Entry[] }[]);
  },
};
