import type { RequestOptions } from '@/api/ApiClient';
import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import type { WalletService as Service } from './WalletServiceTypes';

const { ovantiPay, users } = callNames;

async function callWallet<Answer>(
  version: 'v2' | 'v3',
  tail: string,
  apiName: string,
  params?: object,
  options?: RequestOptions,
): Promise<Answer> {
  const path = await CommonService.shopperPath(tail, version);
  return CommerceClient.get(path, params, { apiName, ...options });
}

/** Reads entries, of which there may be none yet. */
const readEntries = <Answer>(tail: string, apiName: string, params?: object): Promise<Answer> =>
  callWallet('v2', tail, apiName, params, { mayBeNone: 'missing' });

export const WalletService: Service = {
  balance: () => callWallet('v3', 'walletBalance', ovantiPay.getOvantiPayBalance, { requireSiteData: true }),
  expiring: (noOfDays) => readEntries('getBalanceExpiryDetails', ovantiPay.getExpiringBalance, { noOfDays }),
  pendingCashback: () =>
    readEntries('ovantipayPendingCashbackDetails', ovantiPay.ovantipayPendingCashbackDetails),
  addVoucher: (dcnId) =>
    callWallet(
      'v2',
      'issueDCNToWallet',
      ovantiPay.applyDCNVoucher,
      { dcnId },
      // A change, though it is a GET.
      { expects: 'nothing', mayRefuse: true },
    ),
  async history(durationInMonths, pageNumber) {
    const accessToken = await signInSession.current()?.getAccessToken();
    const params = { durationInMonths, pageNumber, accessToken };
    return readEntries('getWalletTransactionDetails', users.getWalletTransactionDetails, params);
  },
};
