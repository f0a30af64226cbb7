import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ANONYMOUS } from './AuthConstants';
import type { CodeRequest } from './services/AuthServiceTypes';
import { SessionService } from './services/SessionService.hybris';
import type { OtpAnswer } from './services/UserRepository';

type Order = NonNullable<CodeRequest['order']>;

async function post({ orderId, guestToken }: Order, step: 'otp' | 'verifyOtp', fields: object) {
  const path = `orders/${encodeURIComponent(orderId)}/verify/mobile/${step}`;
  return CommerceClient.post<OtpAnswer>(
    // A guest's order still belongs to a guest after its shopper has signed in.
    guestToken ? CommonService.sitePath(`users/${ANONYMOUS}/${path}`) : await CommonService.shopperPath(path),
    { appId: ConfigHelper.getAppId(), fields: 'DEFAULT', ...fields },
    undefined,
    {
      apiName: callNames.orders.resendOtp,
      headers: guestToken ? await SessionService.guestHeaders() : undefined,
    },
  );
}

/** Codes that confirm an order which is paid on delivery. The number has its dialling code. */
export const orderCodes = {
  resendOtp: (mobileNumber: string, order: Order) => post(order, 'otp', { mobileNumber }),
  verifyOtp: (mobileNumber: string, order: Order, otp: string) =>
    post(order, 'verifyOtp', { mobileNumber, otp }),
};
