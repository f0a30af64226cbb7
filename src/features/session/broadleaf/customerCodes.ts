import type { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository, type CodeAnswer } from '@/features/account/broadleaf/BLCustomerRepository';
import { transformBLToProfile } from '@/features/account/broadleaf/customerRecords';
import { StoreProviderService } from '@/store/StoreProviderService';
import { OtpStatus } from '@/utils/constants/account';
import { flagOf } from '@/utils/flagOf';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { OtpErrorCode, OtpOriginSource } from '../AuthConstants';
import type { LoginResponse } from '../models/LoginResponse';
import { orderCodes } from '../orderCodes';
import type { CodeRequest, CodeResult } from '../services/AuthServiceTypes';
import { UserSelector } from '../state/UserSelector';
import { customerRecord } from './customerRecord';
import { RecaptchaAction, type RecaptchaPurpose, RecaptchaService } from './RecaptchaService';

const RESEND_SECONDS = 60;

const requestCaptchaToken = async (action: RecaptchaPurpose): Promise<string> =>
  ConfigHelper.getRecaptchaConfig().isCaptchaEnabled ? RecaptchaService.execute(action) : '';

/** The signed-in shopper with the loaded parts of the profile. */
function getShopper() {
  const state = StoreProviderService.getStore().getState();
  return { loginResponse: UserSelector.getLoginResponse(state), profile: UserSelector.getUserProfile(state) };
}

/** Loads the record first, because it is saved as a whole and this phone's copy may be outdated. */
async function loadRecordWithNumber(login: LoginResponse, number: string) {
  const customer = await BLCustomerRepository.getCustomer({ customerId: login.customer_id });
  return customerRecord(
    login,
    transformBLToProfile(customer, login.signInType),
    PhoneNumberUtils.removeIsdCodeFrom(number),
  );
}

/** Without a code the service keeps the old number, and sends a code to the new one. */
async function saveRecord(data: ReturnType<typeof customerRecord>, params?: { otp: string }): Promise<void> {
  const token = await requestCaptchaToken(RecaptchaAction.LOGIN);
  await BLCustomerRepository.updateCustomerForMyAccount({
    data,
    params,
    token,
    action: RecaptchaAction.LOGIN,
  });
}

const confirmedResult: CodeResult = { status: OtpStatus.CONFIRMED };
const sentResult: CodeResult = { status: OtpStatus.OTP_SENT, resendExpiryCounterInSeconds: RESEND_SECONDS };

const STATUS_OF: Partial<Record<string, string>> = { [OtpErrorCode.WRONG_OTP]: OtpStatus.WRONG_OTP };

const resultOf = ({ success, errorCode = '', errorDetail }: CodeAnswer, result: CodeResult): CodeResult =>
  flagOf(success) ? result : { status: STATUS_OF[errorCode] ?? errorCode, errorDetail };

/** A refusal without a reason counts as a wrong code. */
const checkResultOf = (answer: CodeAnswer, result = confirmedResult): CodeResult =>
  resultOf({ ...answer, errorCode: answer.errorCode || OtpErrorCode.WRONG_OTP }, result);

/** The signed-in shopper, if the number is new: it is then saved through the customer record. */
function shopperWithNewNumber({ purpose, mobileNumber }: CodeRequest): LoginResponse | null {
  const { loginResponse, profile } = getShopper();
  const isKnownNumber =
    PhoneNumberUtils.removeIsdCodeFrom(profile?.mobileNumberUnverified ?? '') ===
    PhoneNumberUtils.removeIsdCodeFrom(mobileNumber);
  return purpose === OtpOriginSource.PROFILE || !isKnownNumber ? loginResponse : null;
}

export async function sendCode(request: CodeRequest): Promise<CodeResult> {
  const { mobileNumber, order, giftCard } = request;
  if (order) return resultOf(await orderCodes.resendOTP(orderRequest(order)), sentResult);
  if (giftCard) {
    const { status: errorCode, ...answer } = await BLCustomerRepository.sendGiftCardOtp(
      giftCardRequest(request),
    );
    return resultOf({ ...answer, errorCode, success: errorCode === OtpStatus.OTP_SENT }, sentResult);
  }
  const login = shopperWithNewNumber(request);
  if (login) {
    await saveRecord(await loadRecordWithNumber(login, mobileNumber));
    return sentResult;
  }
  const { loginResponse } = getShopper();
  if (loginResponse) {
    const { customer_id } = loginResponse;
    const token = await requestCaptchaToken(RecaptchaAction.LOGIN);
    return resultOf(
      await BLCustomerRepository.sendCustomerOtp(customer_id, token, RecaptchaAction.LOGIN),
      sentResult,
    );
  }
  const phone = { mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber) };
  const token = await requestCaptchaToken(RecaptchaAction.SIGNUP);
  const answer = token
    ? BLCustomerRepository.sendOtpToMobileWithCaptcha({ ...phone, token, action: RecaptchaAction.SIGNUP })
    : BLCustomerRepository.sendOtpToMobile(phone);
  return resultOf(await answer, sentResult);
}

export async function checkCode(request: CodeRequest, otp: string): Promise<CodeResult> {
  const { mobileNumber, order, giftCard } = request;
  if (order) return checkResultOf(await orderCodes.otpVerification({ ...orderRequest(order), otp }));
  if (giftCard) {
    const answer = await BLCustomerRepository.verifyGiftCardOtp(giftCardRequest(request), otp);
    // The answer for a signed-in shopper may be the customer record, which has no `success`.
    const { success = giftCard.isSignedIn } = answer;
    return checkResultOf({ ...answer, success }, { status: OtpStatus.COD_VERIFIED });
  }
  const login = shopperWithNewNumber(request);
  if (login) return checkCodeByRecord(login, mobileNumber, otp);
  const { loginResponse } = getShopper();
  const answer = loginResponse
    ? BLCustomerRepository.verifyCustomerOtp(loginResponse.customer_id, otp)
    : BLCustomerRepository.verifyMobileOtp({
        mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber),
        otp,
      });
  return checkResultOf(await answer);
}

async function checkCodeByRecord(login: LoginResponse, number: string, otp: string): Promise<CodeResult> {
  const record = await loadRecordWithNumber(login, number);
  try {
    await saveRecord(record, { otp });
    return confirmedResult;
  } catch (error) {
    const { response } = error as ApiClientError;
    // Only a refusal tells whether the code was wrong.
    if (!response || response.status >= HttpStatusCode.InternalServerError) throw error;
    const { errorCode, errorDetail } = (response.data ?? {}) as Partial<CodeAnswer>;
    return checkResultOf({ success: false, errorCode, errorDetail });
  }
}

const orderRequest = ({ orderId, guestToken }: NonNullable<CodeRequest['order']>) => ({
  orderID: orderId,
  guestToken,
});

/** Signed-in shoppers need their whole record in the request, with the number to confirm. */
function giftCardRequest({ mobileNumber, giftCard }: CodeRequest) {
  const { loginResponse, profile } = getShopper();
  const login = giftCard?.isSignedIn ? loginResponse : null;
  return {
    customerID: login?.customer_id,
    mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber),
    payload: login
      ? {
          ...customerRecord(login, profile, PhoneNumberUtils.removeIsdCodeFrom(mobileNumber)),
          mobileNumber: profile?.mobileNumber ?? '',
          isCustomerVerified: profile?.isNumberConfirmed ?? false,
        }
      : undefined,
  };
}
