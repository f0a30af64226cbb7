/*
 * Reads the store credit from the shopper's wallet in the Hybris back end and formats it as a
 * price, while the history is left wholly to the wallet's own service.
 */
import { WalletService } from '@/features/ovantiPay/services/WalletService';
import { NO_WALLET } from '@/features/ovantiPay/services/WalletServiceTypes';
import { UserRepository } from '@/features/session/services/UserRepository';
import { tokenFields } from '@/features/session/state/userFields';
import { messageOf } from '@/store/request';
import { priceText } from '@/utils/priceText';
import type { Credit } from './CreditTypes';

export const credit: Credit = {
  async balance() {
    try {
      const { totalCredit } = await UserRepository.getWallet<{ totalCredit?: { value?: number } }>({
        params: await tokenFields({ requireSiteData: false }),
      });
      return priceText(totalCredit?.value ?? 0);
    } catch (error) {
      // A shopper without a wallet gets an error, not an empty answer, so this one message means a
      // balance of zero. Other errors go on to the caller.
      if (messageOf(error) === NO_WALLET) return priceText(0);
      throw error;
    }
  },
  history: WalletService.history,
};
