import type { ApplePayAnswer, ApplePayRequest } from './ApplePayTypes';
import { hostModule } from './hostModule';

const host = () => hostModule('PassKitManager');

/** The phone's own payment sheet. */
export const ApplePay = {
  isOffered: async (): Promise<boolean> => (await host()?.canPay?.()) ?? host() !== undefined,
  async pay(request: ApplePayRequest): Promise<ApplePayAnswer> {
    const sheet = host();
    if (!sheet) throw new Error('618');
    return sheet.tryPaymentWithApplePay(request);
  },
};
