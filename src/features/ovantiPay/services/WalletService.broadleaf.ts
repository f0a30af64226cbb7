import type { RequestOptions } from '@/api/ApiClient';
import { isMissing } from '@/api/isMissing';
import { callCustomerService, customerPath } from '@/features/account/broadleaf/callCustomerService';
import { customerId } from '@/features/session/broadleaf/customerId';
import { NO_WALLET, type WalletService as Service } from './WalletServiceTypes';

const pathOf = (tail: string): string => customerPath(customerId(), `/wallet${tail}`);
const read = <Answer extends object>(tail = '', params = {}, mayBeNone?: RequestOptions['mayBeNone']) =>
  callCustomerService<Answer>('get', pathOf(tail), { params, mayBeNone });

export const WalletService: Service = {
  async balance() {
    try {
      // Who has no wallet gets a 404.
      return { isOvantiPay: true, ...(await read()) };
    } catch (error) {
      throw isMissing(error) ? new Error(NO_WALLET) : error;
    }
  },
  expiring: (noOfDays) => read('', { noOfDays }),
  pendingCashback: () => read('/pending-cashback', {}, 'missing'),
  addVoucher: (dcnId) =>
    callCustomerService('post', pathOf('/vouchers'), { data: { dcnId }, expects: 'record' }),
  history: (durationInMonths, pageNumber) =>
    read('/transactions', { durationInMonths, pageNumber }, 'missing'),
};
