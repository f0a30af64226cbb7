import { WalletGateway } from '@/features/ovantiPay/services/WalletGateway';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { successOf } from '@/store/answerTo';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { priceText } from '@/utils/priceText';
import type { Credit } from './CreditTypes';

interface Price {
  value?: number;
}
const NO_CREDIT_YET = 'user.wallet.not.exists';

export const credit: Credit = {
  async balance() {
    try {
      await successOf((onCallback) => UserActions.fetchWallet({ onCallback }));
    } catch (error) {
      if (messageOf(error) === NO_CREDIT_YET) return priceText(0);
      throw error;
    }
    const wallet = UserSelector.getWallet(StoreProviderService.getStore().getState()) as {
      totalCredit?: Price;
    } | null;
    return priceText(wallet?.totalCredit?.value ?? 0);
  },
  history: WalletGateway.history,
};
