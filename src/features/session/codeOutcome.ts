import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { OtpStatus } from '@/utils/constants/account';

export type CodeOutcome = 'sent' | 'number in use' | 'refused' | 'verified' | 'used up' | 'unclear';

const OUTCOMES: Partial<Record<string, CodeOutcome>> = {
  [OtpStatus.OTP_SENT]: 'sent',
  [OtpStatus.COD_OTP_SENT]: 'sent',
  [OtpStatus.EWALLET_OTP_SENT]: 'sent',
  [OtpStatus.MOBILE_NUMBER_ALREADY_USED]: 'number in use',
  [OtpStatus.WRONG_OTP]: 'refused',
  [OtpStatus.WRONG_OTP_FOR_NUMBER]: 'refused',
  [OtpStatus.COD_WRONG_OTP]: 'refused',
  [OtpStatus.OTP_EXPIRED]: 'refused',
  [OtpStatus.COD_OTP_EXPIRED]: 'refused',
  [OtpStatus.CONFIRMED]: 'verified',
  [OtpStatus.DEVICE_ID_VERIFIED]: 'verified',
  [OtpStatus.COD_VERIFIED]: 'verified',
  [OtpStatus.COD_CONFIRMED]: 'verified',
  [OtpStatus.COD_ALREADY_CONFIRMED]: 'verified',
  [OtpStatus.EWALLET_OTP_CONFIRMED_ON_VALIDATION_ORDER]: 'verified',
  [OtpStatus.VERIFICATION_LIMIT_EXCEEDED]: 'used up',
  [OtpStatus.RESEND_LIMIT_EXCEEDED]: 'used up',
  [OtpStatus.COD_VERIFICATION_LIMIT_EXCEEDED]: 'used up',
  [OtpStatus.COD_RESEND_LIMIT_EXCEEDED]: 'used up',
  [OtpStatus.COD_DISABLE]: 'used up',
  [OtpStatus.EWALLET_OTP_VERIFY_LIMIT_EXCEEDED]: 'used up',
  [OtpStatus.EWALLET_OTP_REQUEST_LIMIT_EXCEEDED]: 'used up',
};

/** Summary of an answer about a code. */
export const outcomeOf = ({ status }: { status: string }): CodeOutcome => OUTCOMES[status] ?? 'unclear';

const REFUSALS: CodeOutcome[] = ['refused', 'used up'];

/** The status in the body of a failed call about a code; undefined when it says nothing about the code. */
export function findRefusalStatus(error: unknown): string | undefined {
  const { description = '' } = error instanceof ApiClientError ? error.details : {};
  // Services write it in fields of different names.
  return description.split('"').find((status) => REFUSALS.includes(outcomeOf({ status })));
}

/** Makes a failed call about a code an answer, where it says what is wrong with the code. */
export function readCodeFailure(error: unknown): { status: string } {
  const status = findRefusalStatus(error);
  if (!status) throw error;
  return { status };
}

const EXPIRED: string[] = [OtpStatus.OTP_EXPIRED, OtpStatus.COD_OTP_EXPIRED];

/** The reason why no code was sent or the entered one doesn't count; nothing when all is well. */
export function codeRefusalText(answer: { status: string; errorDetail?: string }): string {
  const outcome = outcomeOf(answer);
  if (outcome === 'unclear') return answer.errorDetail || I18nService.t('common:genericError');
  if (outcome === 'used up') {
    const number = ConfigHelper.getCustomerCarePhoneNumber();
    return I18nService.t('myAccount:otpCustomerCareSupport', { number });
  }
  if (outcome !== 'refused') return '';
  const key: TextKey = EXPIRED.includes(answer.status) ? 'myAccount:otpExpired' : 'common:invalidOtp';
  return I18nService.t(key);
}
