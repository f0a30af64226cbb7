import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { shopperNow } from '@/store/visit';
import { priceText } from '@/utils/priceText';
import type { Credit } from './CreditTypes';

/** The wallet is an account too, and known by the length of its number. */
const WALLET_NUMBER = 16;

export const credit: Credit = {
  async balance() {
    const accounts = await BLCustomerRepository.getCreditAccounts({ customerId: shopperNow() });
    const own = accounts.find(({ accountNumber }) => accountNumber.length !== WALLET_NUMBER);
    return priceText(own?.balance ?? 0);
  },
};
