import { isMissing } from '@/api/isMissing';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { NO_WALLET, type WalletService as Service } from './WalletServiceTypes';

export const WalletService: Service = {
  async balance() {
    try {
      // Who has no wallet gets a 404.
      return { isOvantiPay: true, ...(await BLCustomerRepository.getWallet(customerId())) };
    } catch (error) {
      throw isMissing(error) ? new Error(NO_WALLET) : error;
    }
  },
  expiring: (noOfDays) => BLCustomerRepository.getWallet(customerId(), { noOfDays }),
  pendingCashback: () => BLCustomerRepository.getPendingCashback(customerId()),
  addVoucher: (dcnId) => BLCustomerRepository.addWalletVoucher(customerId(), dcnId),
  history: (durationInMonths, pageNumber) =>
    BLCustomerRepository.getWalletTransactions(customerId(), { durationInMonths, pageNumber }),
};
