import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { OtpAnswer } from '../services/UserRepository';

async function post(orderCode: string, step: 'otp' | 'verifyOtp', fields: object): Promise<OtpAnswer> {
  const path = `orders/${encodeURIComponent(orderCode)}/verify/mobile/${step}`;
  return CommerceClient.post<OtpAnswer>(
    await CommonService.shopperPath(path),
    { appId: ConfigHelper.getAppId(), fields: 'DEFAULT', ...fields },
    undefined,
    { apiName: HybrisApiNames.orders.resendOtp },
  );
}

/** Codes that confirm an order which is paid on delivery. The number has its dialling code. */
export const orderCodes = {
  resendOtp: (mobileNumber: string, orderCode: string) => post(orderCode, 'otp', { mobileNumber }),
  verifyOtp: (mobileNumber: string, orderCode: string, otp: string) =>
    post(orderCode, 'verifyOtp', { mobileNumber, otp }),
};
