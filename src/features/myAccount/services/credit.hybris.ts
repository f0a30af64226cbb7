import { WalletGateway } from '@/features/ovantiPay/services/WalletGateway';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { priceText } from '@/utils/priceText';
import type { Credit } from './CreditTypes';

interface Price {
  value?: number;
}
const NO_CREDIT_YET = 'user.wallet.not.exists';

const store = () => StoreProviderService.getStore();

/** Resolves with what the slice holds once the request has ended. */
const answered = (ask: (onCallback: (result: { status: boolean; message: string }) => void) => object) =>
  new Promise<void>((resolve, reject) =>
    store().dispatch(
      ask(({ status, message }) => (status ? resolve() : reject(new Error(message)))) as { type: string },
    ),
  );

export const credit: Credit = {
  async balance() {
    try {
      await answered((onCallback) => UserActions.fetchWallet({ onCallback }));
    } catch (error) {
      if (messageOf(error) === NO_CREDIT_YET) return priceText(0);
      throw error;
    }
    const wallet = UserSelector.getWallet(store().getState()) as { totalCredit?: Price } | null;
    return priceText(wallet?.totalCredit?.value ?? 0);
  },
  history: WalletGateway.history,
};
