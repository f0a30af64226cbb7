import type { ApplePayAnswer, ApplePayRequest } from './ApplePayTypes';
import { askSandbox } from './browser/askSandbox';
import { Device } from './Device';

const FAILURES: Partial<Record<string, string>> = {
  'is closed': 'Payment cancelled (617)',
  'cannot be used': 'Payment not possible (618)',
  fails: 'The payment sheet failed',
};

/** Only iPhones have it. The sandbox panel decides what the shopper does with the sheet. */
export const ApplePay = {
  isOffered: async (): Promise<boolean> =>
    Device.os === 'ios' && (await askSandbox('applePay')) !== 'is missing',
  async pay({ supportedNetworks }: ApplePayRequest): Promise<ApplePayAnswer> {
    const failure = FAILURES[await askSandbox('applePay')];
    if (failure) throw new Error(failure);
    return {
      applePayPaymentInfo: {
        token: {
          paymentData: {
            data: 'c2FuZGJveA',
            signature: 'c2FuZGJveA',
            version: 'EC_v1',
            header: {
              ephemeralPublicKey: 'key',
              publicKeyHash: 'hash',
              transactionId: crypto.randomUUID?.() ?? '1',
            },
          },
          paymentMethod: { displayName: 'Visa 1111', network: supportedNetworks[0], type: 'credit' },
        },
      },
    };
  },
};
