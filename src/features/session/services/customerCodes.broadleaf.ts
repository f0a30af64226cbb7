/*
 * Sends one-time codes to shoppers and checks what they type, for orders, gift cards, signed-in
 * customers and plain phone numbers. `sendCode` and `checkCode` try these cases in the same order,
 * and the two must stay in step, or a code would be checked somewhere other than where it was
 * requested. Refusals that come as an answer are turned into a `CodeResult` with a status, while
 * other failures are thrown to the caller.
 */
import { ApiClientError } from '@/api/ApiClientError';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { isMissing } from '@/api/isMissing';
import { isRefused } from '@/api/isRefused';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository, type CodeAnswer } from '@/features/account/broadleaf/BLCustomerRepository';
import { transformBLToProfile } from '@/features/account/broadleaf/customerRecords';
import { I18nService } from '@/i18n/I18nService';
import { getState } from '@/store/getState';
import { OtpStatus } from '@/utils/constants/account';
import { leftToRight } from '@/utils/leftToRight';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { OtpOriginSource } from '../AuthConstants';
import { customerRecord } from '../broadleaf/customerRecord';
import { findRefusalStatus } from '../codeOutcome';
import type { LoginResponse } from '../models/LoginResponse';
import { UserSelector } from '../state/UserSelector';
import type { CodeRequest, CodeResult } from './AuthServiceTypes';

const RESEND_SECONDS = 60;
const { Unauthorized, Forbidden, InternalServerError } = HttpStatusCode;

/** The signed-in shopper with the loaded parts of the profile. */
function getShopper() {
  // Both values come from one snapshot of the state. Either can be absent, and without a login
  // response the functions below treat the shopper as not signed in.
  const state = getState();
  return { loginResponse: UserSelector.getLoginResponse(state), profile: UserSelector.getUserProfile(state) };
}

/** Loads the record first, because it is saved as a whole and this phone's copy may be outdated. */
async function loadRecordWithNumber(login: LoginResponse, number: string) {
  const customer = await BLCustomerRepository.getCustomer(login.customer_id);
  const profile = transformBLToProfile(customer, login.signInType);
  // `profile` still holds the number the service knows, while `record` is built with the new one,
  // without its country code. `giftCardRequest` needs both.
  return { profile, record: customerRecord(login, profile, PhoneNumberUtils.removeIsdCodeFrom(number)) };
}

const confirmedResult: CodeResult = { status: OtpStatus.CONFIRMED };
/**
 * The waiting time is set here and not read from the answer. `toResult` returns this very object,
 * so callers must not change it.
 */
const sentResult: CodeResult = { status: OtpStatus.OTP_SENT, resendExpiryCounterInSeconds: RESEND_SECONDS };

const toResult = (response: CodeAnswer, successResult: CodeResult, refusal = ''): CodeResult => {
  const { errorCode, errorDetail } = response;
  // The service's own code goes first and `refusal` only fills a gap: when checking, a refusal
  // without an `errorCode` becomes `WRONG_OTP`, and one with a code keeps it.
  return isRefused(response) ? { status: errorCode || refusal, errorDetail } : successResult;
};

/** A refusal without a reason counts as a wrong code. */
const toCheckResult = (response: CodeAnswer, successResult = confirmedResult): CodeResult =>
  toResult(response, successResult, OtpStatus.WRONG_OTP);

/** The code of an order that is paid on delivery. It stays out of the address, which is logged. */
const callOrderOtp = (
  method: 'get' | 'post',
  { orderId, guestToken }: NonNullable<CodeRequest['order']>,
  data?: { otp: string },
): Promise<CodeAnswer> =>
  BLCheckoutClient.request<CodeAnswer>(
    { method, url: `api/checkout/orders/${encodeURIComponent(orderId)}/otp`, data },
    { headers: blHeaders.cart({ guestToken }), expects: 'nothing', mayRefuse: false },
  ).catch((error) => {
    // A guest's token opens the order for some time only. From then on, customer care confirms it.
    const isTokenRefused = [Unauthorized, Forbidden].includes(error.details?.statusCode);
    // Only a guest's order gets the advice to call. A 403 with a guest token leads to the message
    // below, but the same 403 without one is thrown on as it came.
    if (!guestToken || !(isTokenRefused || isMissing(error))) throw error;
    const care = leftToRight(ConfigHelper.getCustomerCarePhoneNumber());
    throw new ErrorForShopper(I18nService.t('checkOut:confirmByCall', { care }));
  });

/** A signed-in shopper's new number is saved and confirmed through the customer record. */
const isNewNumber = ({ purpose, mobileNumber }: CodeRequest): boolean =>
  purpose === OtpOriginSource.PROFILE ||
  PhoneNumberUtils.removeIsdCodeFrom(getShopper().profile?.mobileNumberUnverified ?? '') !==
    PhoneNumberUtils.removeIsdCodeFrom(mobileNumber);

export async function sendCode(request: CodeRequest): Promise<CodeResult> {
  const { mobileNumber, order, giftCard } = request;
  if (order) return toResult(await callOrderOtp('get', order), sentResult);
  if (giftCard) {
    const response = await BLCustomerRepository.sendGiftCardOtp(await giftCardRequest(request));
    // The answer is spread last, so its extra fields reach the caller and its value wins where
    // both have the same field.
    return { ...toResult(response, sentResult), ...response };
  }
  const { loginResponse } = getShopper();
  // For a signed-in shopper, a request from the profile always counts as new. Otherwise the number
  // is compared with the unverified one in the profile, so while no profile is loaded, a real
  // number counts as new as well.
  if (loginResponse && isNewNumber(request)) {
    const { record } = await loadRecordWithNumber(loginResponse, mobileNumber);
    // Without a code the service keeps the old number, and sends a code to the new one.
    await BLCustomerRepository.updateCustomerForMyAccount(record);
    return sentResult;
  }
  // Here a signed-in shopper is identified by customer id alone and the typed number isn't sent.
  // Both branches give a promise, which is awaited below.
  const response = loginResponse
    ? BLCustomerRepository.sendCustomerOtp(loginResponse.customer_id)
    : BLCustomerRepository.sendOtpToMobile(PhoneNumberUtils.addIsdCodeTo(mobileNumber));
  return toResult(await response, sentResult);
}

export async function checkCode(request: CodeRequest, otp: string): Promise<CodeResult> {
  const { mobileNumber, order, giftCard } = request;
  if (order) return toCheckResult(await callOrderOtp('post', order, { otp }));
  if (giftCard) {
    const response = await BLCustomerRepository.verifyGiftCardOtp(await giftCardRequest(request), otp);
    // Success has its own status here, so callers that look for `CONFIRMED` alone would miss a
    // verified gift card.
    return toCheckResult(response, { status: OtpStatus.COD_VERIFIED });
  }
  const { loginResponse } = getShopper();
  if (loginResponse && isNewNumber(request)) return checkCodeByRecord(loginResponse, mobileNumber, otp);
  const response = loginResponse
    ? BLCustomerRepository.verifyCustomerOtp(loginResponse.customer_id, otp)
    : BLCustomerRepository.verifyMobileOtp({
        mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber),
        otp,
      });
  return toCheckResult(await response);
}

async function checkCodeByRecord(login: LoginResponse, number: string, otp: string): Promise<CodeResult> {
  // Loaded again instead of reusing the record from `sendCode`, since the whole record is about to
  // be saved a second time, now with the code.
  const { record } = await loadRecordWithNumber(login, number);
  try {
    await BLCustomerRepository.updateCustomerForMyAccount(record, { otp });
    return confirmedResult;
  } catch (error) {
    // An error that isn't an `ApiClientError` yields no status code, so it is thrown on below. A
    // 400 goes on to become a result, and a 500 is thrown.
    const { statusCode, original } = error instanceof ApiClientError ? error.details : {};
    // Only a refusal tells whether the code was wrong.
    if (!statusCode || statusCode >= InternalServerError) throw error;
    const answer = original as Partial<CodeAnswer> | undefined;
    // `success` and `errorCode` follow the spread and so override the body's values. The status
    // found in the error has priority, then the body's `errorCode`, and last the `WRONG_OTP` of
    // `toCheckResult`.
    return toCheckResult({
      ...answer,
      errorCode: findRefusalStatus(error) ?? answer?.errorCode,
      success: false,
    });
  }
}

/** Signed-in shoppers need their whole record in the request, with the number to confirm. */
async function giftCardRequest({ mobileNumber, giftCard }: CodeRequest) {
  const { loginResponse: login } = getShopper();
  const number = PhoneNumberUtils.addIsdCodeTo(mobileNumber);
  // Both conditions are needed: a gift card request not marked as signed in sends just the number,
  // even if somebody is signed in.
  if (!giftCard?.isSignedIn || !login) return { mobileNumber: number };
  // The record is built with the number to confirm, but the payload below puts the profile's
  // current number and its confirmed state back over it. The number to confirm goes beside the
  // payload.
  const { record, profile } = await loadRecordWithNumber(login, mobileNumber);
  return {
    customerID: login.customer_id,
    mobileNumber: number,
    payload: {
      ...record,
      mobileNumber: profile.mobileNumber,
      isCustomerVerified: profile.isNumberConfirmed,
    },
  };
}
