import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { OtpOrigin } from '../AuthConstants';
import { type OtpAnswer, UserRepository } from '../services/UserRepository';
import type { Fields, UserRequest } from '../services/userCalls';

type Call = <Answer>(request: UserRequest) => Promise<Answer>;

const fieldsOf = (fields: Fields): Fields => ({
  appId: ConfigHelper.getAppId(),
  fields: 'DEFAULT',
  ...fields,
});

const forShopper = async (call: Call, fields: Fields): Promise<OtpAnswer> =>
  call({ pathParams: await CommonService.getUserBasePathParams(), data: fieldsOf(fields) });

const forGuest = (call: Call, fields: Fields): Promise<OtpAnswer> =>
  call({ pathParams: CommonService.getBasePathParams(), data: fieldsOf(fields) });

/** Requests about one-time codes. A refused code is no failure: callers read its status. */
export const codeCalls = {
  getMobileNumberOtp: (
    mobileNumber: string,
    requestPageId: OtpOrigin,
    isNewFlow: boolean,
    affirmedRequest = false,
  ) =>
    forShopper(isNewFlow ? UserRepository.getOTPNew : UserRepository.getOTP, {
      mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber),
      requestPageId,
      affirmedRequest,
    }),
  getMobileNumberOtpGuest: (mobileNumber: string) =>
    forGuest(UserRepository.getOTPGuest, { mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber) }),
  getGiftCardMobileNumberOtp(number: string, isSignedIn: boolean): Promise<OtpAnswer> {
    const fields = { mobileNumber: PhoneNumberUtils.addIsdCodeTo(number), isGiftCardPurchase: true };
    return isSignedIn
      ? forShopper(UserRepository.getOTPNew, fields)
      : forGuest(UserRepository.getOTPGuest, fields);
  },
  verifyGiftCardMobileNumberOtp(number: string, otp: string, isSignedIn: boolean): Promise<OtpAnswer> {
    const fields = { mobileNumber: PhoneNumberUtils.addIsdCodeTo(number), otp, isGiftCardPurchase: true };
    return isSignedIn
      ? forShopper(UserRepository.verifyOTPNew, fields)
      : forGuest(UserRepository.verifyOTPGuest, fields);
  },
  verifyMobileNumberOtp: (mobileNumber: string, otp: string, requestPageId: OtpOrigin, isNewFlow: boolean) =>
    forShopper(isNewFlow ? UserRepository.verifyOTPNew : UserRepository.verifyOTP, {
      mobileNumber,
      otp,
      requestPageId,
    }),
  verifyGuestMobileNumberOtp: (mobileNumber: string, otp: string) =>
    forGuest(UserRepository.verifyOTPGuest, { mobileNumber, otp }),
  verifyMobileDeviceOtp: (mobileNumber: string, otp: string) =>
    forShopper(UserRepository.verifyMobile, { mobileNumber, otp }),
};
