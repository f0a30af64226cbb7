/*
 * Builds the requests that send and check one-time codes. Each method picks a UserRepository call
 * and hands it to callForShopper or callForGuest, which differ in the path parameters they add.
 * Both wrap the fields with fieldsOf, so each body carries the app's id.
 */
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { OtpOrigin } from '../AuthConstants';
import { type OtpAnswer, UserRepository } from '../services/UserRepository';
import type { Fields, UserRequest } from '../services/userCalls';

/**
 * Generic in its answer, so that one helper can take different repository functions and have them
 * return an OtpAnswer.
 */
type Call = <Answer>(request: UserRequest) => Promise<Answer>;

/**
 * The caller's fields are spread last and win over the two defaults.
 */
const fieldsOf = (fields: Fields): Fields => ({
  appId: ConfigHelper.getAppId(),
  fields: 'DEFAULT',
  ...fields,
});

/**
 * The shopper's path parameters come from a promise, while those of a guest are at hand at once.
 */
const callForShopper = async (call: Call, fields: Fields): Promise<OtpAnswer> =>
  call({ pathParams: await CommonService.getUserBasePathParams(), data: fieldsOf(fields) });

const callForGuest = (call: Call, fields: Fields): Promise<OtpAnswer> =>
  call({ pathParams: CommonService.getBasePathParams(), data: fieldsOf(fields) });

/** Requests about one-time codes. A refused code is no failure: callers read its status. */
export const codeCalls = {
  // The new flow changes the endpoint only; the fields stay the same. A caller that leaves out
  // affirmedRequest sends false.
  getMobileNumberOtp: (
    mobileNumber: string,
    requestPageId: OtpOrigin,
    isNewFlow: boolean,
    affirmedRequest = false,
  ) =>
    callForShopper(isNewFlow ? UserRepository.getOTPNew : UserRepository.getOTP, {
      mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber),
      requestPageId,
      affirmedRequest,
    }),
  getMobileNumberOtpGuest: (mobileNumber: string) =>
    callForGuest(UserRepository.getOTPGuest, { mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber) }),
  getGiftCardMobileNumberOtp(number: string, isSignedIn: boolean): Promise<OtpAnswer> {
    const fields = { mobileNumber: PhoneNumberUtils.addIsdCodeTo(number), isGiftCardPurchase: true };
    return isSignedIn
      ? callForShopper(UserRepository.getOTPNew, fields)
      : callForGuest(UserRepository.getOTPGuest, fields);
  },
  // Pass the same number and isSignedIn as for sending, so that the check goes out for the same
  // kind of user and with the same dialling code.
  verifyGiftCardMobileNumberOtp(number: string, otp: string, isSignedIn: boolean): Promise<OtpAnswer> {
    const fields = { mobileNumber: PhoneNumberUtils.addIsdCodeTo(number), otp, isGiftCardPurchase: true };
    return isSignedIn
      ? callForShopper(UserRepository.verifyOTPNew, fields)
      : callForGuest(UserRepository.verifyOTPGuest, fields);
  },
  // The number goes out as given, whereas getMobileNumberOtp adds the dialling code itself.
  verifyMobileNumberOtp: (mobileNumber: string, otp: string, requestPageId: OtpOrigin, isNewFlow: boolean) =>
    callForShopper(isNewFlow ? UserRepository.verifyOTPNew : UserRepository.verifyOTP, {
      mobileNumber,
      otp,
      requestPageId,
    }),
  verifyGuestMobileNumberOtp: (mobileNumber: string, otp: string) =>
    callForGuest(UserRepository.verifyOTPGuest, { mobileNumber, otp }),
  verifyMobileDeviceOtp: (mobileNumber: string, otp: string) =>
    callForShopper(UserRepository.verifyMobile, { mobileNumber, otp }),
};
