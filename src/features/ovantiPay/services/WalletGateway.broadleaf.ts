import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { shopperNow } from '@/store/visit';
import type { WalletGateway as Gateway } from './WalletGatewayTypes';

const own = (params = {}) => ({ customerId: shopperNow(), params });

export const WalletGateway: Gateway = {
  balance: () => BLCustomerRepository.getWallet(own()),
  expiring: (noOfDays) => BLCustomerRepository.getWallet(own({ noOfDays })),
  pendingCashback: () => BLCustomerRepository.getPendingCashback(own()),
  addVoucher: (dcnId) => BLCustomerRepository.addWalletVoucher(shopperNow(), dcnId),
  history: (durationInMonths, pageNumber) =>
    BLCustomerRepository.getTransactions(own({ durationInMonths, pageNumber })),
};
