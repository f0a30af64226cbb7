import { isFinalRefusal } from '@/api/classifyFailure';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { codeRefusalText, outcomeOf, readCodeFailure } from '@/features/session/codeOutcome';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { Logger } from '@/utils/Logger';
import type { Member } from './LoyaltyServiceTypes';

export type Operation = 'linkAccount' | 'requestOtp' | 'verifyOtp' | 'createAccount';

/** Refusal of the loyalty programme. The message is a text for the shopper. */
export class LoyaltyError extends ErrorForShopper {
  /** Error code of the programme. */
  readonly reason: string;
  /** Too many codes were wrong: only customer care can help now. */
  readonly isLocked: boolean;

  constructor(message: string, { reason = '', isLocked = false } = {}) {
    super(message);
    this.reason = reason;
    this.isLocked = isLocked;
  }
}

/** A response that refuses a step. */
interface Refusal {
  errors?: { message?: string; reason?: string }[];
  errorCode?: string;
  /** After a request for a code. */
  memberStatus?: string;
  /** After a code was checked. */
  memberLinkingStatus?: string;
}

const LOCKED = 'LOCKED_CARD_VERIFICATION';
const LIMIT = 'loyalty.otp.request.limit.exceeded';

const TEXTS: Record<Operation, { usual: TextKey } & Partial<Record<string, TextKey>>> = {
  linkAccount: {
    'loyalty.partner.unreachable': 'myAccount:loyaltyErrorPartnerUnreachable',
    'loyalty.card.already.linked': 'myAccount:loyaltyErrorCardAlreadyLinked',
    'loyalty.card.invalid': 'myAccount:loyaltyErrorCardInvalid',
    'loyalty.card.enquiry.limit.exceeded': 'myAccount:loyaltyErrorCardEnquiryLimitExceeded',
    'loyalty.card.inactive': 'myAccount:loyaltyErrorCardInactive',
    'loyalty.exception.unknown': 'myAccount:loyaltyErrorUnknownException',
    'loyalty.account.link.mobile.number.unmatched': 'myAccount:loyaltyErrorAccountMobileNumberUnmatched',
    'loyalty.link.mobile.number.already.used': 'myAccount:loyaltyErrorMobileNumberAlreadyUsed',
    usual: 'myAccount:loyaltyErrorDefault',
  },
  requestOtp: {
    [LOCKED]: 'myAccount:loyaltyErrorCardVerificationLocked',
    [LIMIT]: 'myAccount:loyaltyErrorRequestOtpLimitExceeded',
    usual: 'myAccount:loyaltyErrorRequestOtpDefault',
  },
  verifyOtp: {
    [LOCKED]: 'myAccount:loyaltyErrorCardVerificationLocked',
    'loyalty.otp.expired': 'myAccount:loyaltyErrorVerifyOtpExpired',
    [LIMIT]: 'myAccount:loyaltyErrorRequestOtpLimitExceeded',
    usual: 'myAccount:loyaltyErrorVerifyOtpDefault',
  },
  createAccount: {
    account_already_activated: 'myAccount:loyaltyErrorAlreadyLinked',
    'loyalty.partner.unreachable': 'myAccount:loyaltyErrorPartnerUnreachable',
    '18': 'myAccount:loyaltyErrorCreateGlobal',
    '19': 'myAccount:loyaltyErrorCreateGlobal',
    'loyalty.global.error': 'myAccount:loyaltyErrorCreateGlobal',
    usual: 'myAccount:loyaltyErrorCreateDefault',
  },
};

function readRefusal(operation: Operation, refusal: Refusal): LoyaltyError {
  const [{ message = '', reason = '' } = { message: refusal.errorCode }] = refusal.errors ?? [];
  const code = (operation === 'verifyOtp' && reason) || message || reason;
  const isLocked = [refusal.memberStatus, refusal.memberLinkingStatus].includes(LOCKED);
  const { usual, ...texts } = TEXTS[operation];
  const configuredText =
    operation === 'createAccount' && !texts[code] && ConfigHelper.getApiErrorMessagesByError(code);
  const number = ConfigHelper.getCustomerCarePhoneNumber();
  const key = (isLocked && texts[LOCKED]) || texts[code];
  Logger.info(`Loyalty, ${operation}: ${code}`);
  const text = configuredText || I18nService.tComputed(key ?? usual, { number });
  return new LoyaltyError(text, { reason: code, isLocked });
}

/** Resolves to the response of an accepted step of joining. A refused one fails with a text for the shopper. */
export async function requireAccepted(operation: Operation, request: Promise<Member>): Promise<Member> {
  const response: Member & { status?: string } = await request.catch(readCodeFailure).catch((error) => {
    throw isFinalRefusal(error) ? readRefusal(operation, Object(error.details.original)) : error;
  });
  // Wrong codes are refused by an `OtpStatus`.
  const { status = '' } = response;
  if (['refused', 'used up'].includes(outcomeOf({ status })))
    throw new LoyaltyError(codeRefusalText({ status }), { reason: status });
  return response;
}
