import { isMissing } from '@/api/isMissing';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { shopperNow } from '@/store/shopperNow';
import { NO_WALLET, type WalletService as Service } from './WalletServiceTypes';

const shopperRequest = (params = {}) => ({ customerId: shopperNow(), params });

export const WalletService: Service = {
  async balance() {
    try {
      // Who has no wallet gets a 404.
      return { isOvantiPay: true, ...(await BLCustomerRepository.getWallet(shopperRequest())) };
    } catch (error) {
      throw isMissing(error) ? new Error(NO_WALLET) : error;
    }
  },
  expiring: (noOfDays) => BLCustomerRepository.getWallet(shopperRequest({ noOfDays })),
  pendingCashback: () => BLCustomerRepository.getPendingCashback(shopperRequest()),
  addVoucher: (dcnId) => BLCustomerRepository.addWalletVoucher(shopperNow(), dcnId),
  history: (durationInMonths, pageNumber) =>
    BLCustomerRepository.getWalletTransactions(shopperRequest({ durationInMonths, pageNumber })),
};
