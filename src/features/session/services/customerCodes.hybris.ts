/*
 * Sends one-time codes to a phone number and checks them, with the call chosen by what the code is
 * for. `sendCode` and `checkCode` each hand the request to a function that tests the cases in a
 * fixed order, first an order, then a gift card, and returns at the first match. An order's code
 * has paths of its own in `postForOrder`; the other cases go through `post`. Failures aren't
 * caught here, so a caller gets the rejected promise and has to read it.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { ANONYMOUS, CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OtpStatus } from '@/utils/constants/account';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { OtpOriginSource } from '../AuthConstants';
import { baseFields } from '../state/userFields';
import type { CodeRequest, CodeResult } from './AuthServiceTypes';
import { SessionService } from './SessionService.hybris';
import { UserRepository } from './UserRepository';
import type { Fields, UserRequest } from './userCalls';

/**
 * Holds the function, not its answer, so each `isNewFlow()` asks the configuration again.
 */
const isNewFlow = ConfigHelper.shouldEnableMobileNumberInUseNewFlow;

/** A phone is confirmed with the profile's number, which may be from another country. */
const numberOf = ({ mobileNumber, isForDevice }: CodeRequest): string =>
  isForDevice ? mobileNumber : PhoneNumberUtils.addIsdCodeTo(mobileNumber);

const pageIdOf = ({ purpose }: CodeRequest) =>
  ConfigHelper.shouldEnableProfileLoyaltyChanges() ? purpose : OtpOriginSource.OTHER;

/**
 * The call's own fields are spread last, so they win over a base field of the same name.
 */
const post = (
  call: <Response>(request: UserRequest) => Promise<Response>,
  fields: Fields,
): Promise<Partial<CodeResult>> => call({ data: { ...baseFields(), ...fields } });

/** The code of an order that is paid on delivery. */
async function postForOrder(
  { orderId, guestToken }: NonNullable<CodeRequest['order']>,
  step: 'otp' | 'verifyOtp',
  fields: Fields,
): Promise<Partial<CodeResult>> {
  // Encoding keeps the id within one part of the path: "A/1" becomes "A%2F1".
  const path = `orders/${encodeURIComponent(orderId)}/verify/mobile/${step}`;
  return CommerceClient.post(
    // A guest's order still belongs to a guest after its shopper has signed in.
    guestToken ? CommonService.sitePath(`users/${ANONYMOUS}/${path}`) : await CommonService.shopperPath(path),
    { ...baseFields(), ...fields },
    undefined,
    {
      apiName: callNames.orders.resendOtp,
      headers: guestToken ? await SessionService.requestGuestHeaders() : undefined,
    },
  );
}

function requestCode(request: CodeRequest): Promise<Partial<CodeResult>> {
  const { purpose, isAffirmed = false, order, giftCard } = request;
  const mobileNumber = numberOf(request);
  if (order) return postForOrder(order, 'otp', { mobileNumber });
  if (giftCard) {
    const call = giftCard.isSignedIn ? UserRepository.getOTPNew : UserRepository.getOTPGuest;
    return post(call, { mobileNumber, isGiftCardPurchase: true });
  }
  if (purpose === OtpOriginSource.SIGN_UP_GUEST) return post(UserRepository.getOTPGuest, { mobileNumber });
  // A number that is already proven needs no code: this call moves it at once, and `sendCode` then
  // reports it as confirmed.
  if (request.isProven) return post(UserRepository.moveMobile, { mobileNumber });
  return post(isNewFlow() ? UserRepository.getOTPNew : UserRepository.getOTP, {
    mobileNumber,
    requestPageId: pageIdOf(request),
    affirmedRequest: isAffirmed,
  });
}

function requestCheck(request: CodeRequest, otp: string): Promise<Partial<CodeResult>> {
  const { purpose, isForDevice, order, giftCard } = request;
  const mobileNumber = numberOf(request);
  if (order) return postForOrder(order, 'verifyOtp', { mobileNumber, otp });
  if (giftCard) {
    const call = giftCard.isSignedIn ? UserRepository.verifyOTPNew : UserRepository.verifyOTPGuest;
    return post(call, { mobileNumber, otp, isGiftCardPurchase: true });
  }
  // Tested before the purpose, so a code for the device goes to `verifyMobile` whatever its
  // purpose is.
  if (isForDevice) return post(UserRepository.verifyMobile, { mobileNumber, otp });
  if (purpose === OtpOriginSource.SIGN_UP_GUEST)
    return post(UserRepository.verifyOTPGuest, { mobileNumber, otp });
  return post(isNewFlow() ? UserRepository.verifyOTPNew : UserRepository.verifyOTP, {
    mobileNumber,
    otp,
    requestPageId: pageIdOf(request),
  });
}

const { OTP_SENT, CONFIRMED } = OtpStatus;

/** An answer without a status means success, here and below. */
export const sendCode = async (request: CodeRequest): Promise<CodeResult> => ({
  status: request.isProven ? CONFIRMED : OTP_SENT,
  ...(await requestCode(request)),
});

/**
 * The default stands before the spread, so a status in the answer replaces it: `{}` gives
 * CONFIRMED, while an answer with its own status keeps that one.
 */
export const checkCode = async (request: CodeRequest, otp: string): Promise<CodeResult> => ({
  status: CONFIRMED,
  ...(await requestCheck(request, otp)),
});
