/*
 * Sends and checks the codes for an order through one helper, post, whose step argument is the end
 * of the path. The helper also decides in whose name the call is made: the current shopper's, or a
 * guest's for a guest order opened by somebody signed in.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { ACCESS_TOKEN_HEADER } from '@/api/HeaderConstants';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { shopperNow } from '@/store/visit';
import { ANONYMOUS } from '../AuthConstants';
import type { CodeRequest } from '../services/AuthGatewayTypes';
import { HybrisAuthenticationService } from '../services/HybrisAuthenticationService.hybris';
import type { OtpAnswer } from '../services/UserRepository';

type Order = NonNullable<CodeRequest['order']>;

async function post({ orderId, guestToken }: Order, step: 'otp' | 'verifyOtp', fields: object) {
  // For order 4711 and the step otp this gives orders/4711/verify/mobile/otp. The encoding keeps a
  // slash in an id from splitting the path.
  const path = `orders/${encodeURIComponent(orderId)}/verify/mobile/${step}`;
  // A guest's order stays a guest's when its shopper has signed in.
  const guest = guestToken && shopperNow() ? await HybrisAuthenticationService.askForGuest() : undefined;
  // Path and token change together: a fresh guest token goes with the anonymous user's path, and
  // without one no header is added.
  return CommerceClient.post<OtpAnswer>(
    guest ? CommonService.sitePath(`users/${ANONYMOUS}/${path}`) : await CommonService.shopperPath(path),
    { appId: ConfigHelper.getAppId(), fields: 'DEFAULT', ...fields },
    undefined,
    {
      apiName: HybrisApiNames.orders.resendOtp,
      headers: guest && { [ACCESS_TOKEN_HEADER]: guest.access_token },
    },
  );
}

/** Codes that confirm an order which is paid on delivery. The number has its dialling code. */
export const orderCodes = {
  resendOtp: (mobileNumber: string, order: Order) => post(order, 'otp', { mobileNumber }),
  verifyOtp: (mobileNumber: string, order: Order, otp: string) =>
    post(order, 'verifyOtp', { mobileNumber, otp }),
};
