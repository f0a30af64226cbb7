import { isFinalRefusal } from '@/api/classifyFailure';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { codeRefusalText, outcomeOf, readCodeFailure } from '@/features/session/codeOutcome';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { Logger } from '@/utils/Logger';
import type { Member } from './LoyaltyServiceTypes';
import { memberChanges } from './memberChanges';

type Operation = 'linkAccount' | 'requestOtp' | 'verifyOtp' | 'createAccount';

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

interface Refusable {
  error?: { message?: string; reason?: string } | null;
  /** A refusal may have one of these in place of `error`. */
  errors?: { message?: string; reason?: string }[];
  errorCode?: string;
  /** An `OtpStatus`, after a code was asked for or checked. */
  status?: string;
  memberStatus?: string;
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

function refusalOf(operation: Operation, answer: Refusable): LoyaltyError {
  const { error, errors, errorCode } = answer;
  const { message = '', reason = '' } = error ?? errors?.[0] ?? { message: errorCode };
  const name = (operation === 'verifyOtp' && reason) || message || reason;
  // Told in `memberStatus` after a request for a code, in `memberLinkingStatus` after a check.
  const isLocked = [answer.memberStatus, answer.memberLinkingStatus].includes(LOCKED);
  const { usual, ...texts } = TEXTS[operation];
  const configuredText =
    operation === 'createAccount' && !texts[name] && ConfigHelper.getApiErrorMessagesByError(name);
  const number = ConfigHelper.getCustomerCarePhoneNumber();
  const key = (isLocked && texts[LOCKED]) || texts[name];
  Logger.info(`Loyalty, ${operation}: ${name}`);
  const text = configuredText || I18nService.tComputed(key ?? usual, { number });
  return new LoyaltyError(text, { reason: name, isLocked });
}

/** Rejects refusals with a text for the shopper, and empty answers. */
async function rejectRefusals(operation: Operation, call: Promise<Member>): Promise<Member> {
  const answer = (await call.catch(readCodeFailure).catch((error) => {
    throw isFinalRefusal(error) ? refusalOf(operation, Object(error.details.original)) : error;
  })) as Member & Refusable;
  if (answer.error || Object.keys(answer).length === 0) throw refusalOf(operation, answer);
  const { status = '' } = answer;
  if (['refused', 'used up'].includes(outcomeOf({ status })))
    throw new LoyaltyError(codeRefusalText({ status }), { reason: status });
  return answer;
}

const OUTCOMES: Partial<Record<Operation, Member>> = {
  linkAccount: { memberLinkingStatus: Status.AuthorizationPending },
  requestOtp: { memberLinkingStatus: Status.VerificationPending },
  createAccount: { memberLinkingStatus: Status.AccountCreationInProgress },
};

/** Waits until a step of joining is accepted, and notes what it has led to. The answer may not say so. */
export function requireAccepted(
  operation: Operation,
  call: Promise<Member>,
  usualOutcome = OUTCOMES[operation],
): Promise<Member> {
  memberChanges.forget();
  const member = rejectRefusals(operation, call).then((answer) => ({ ...usualOutcome, ...answer }));
  return memberChanges.noteAfter(member);
}
