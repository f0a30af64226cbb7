import { ErrorForShopper } from '@/api/ErrorForShopper';
import { useCodeEntry } from '@/components/form/shopper/useCodeEntry';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeRequest, CodeResult } from '@/features/session/services/AuthServiceTypes';
import { OtpStatus } from '@/utils/constants/account';

export interface CodeFormProps {
  /** Says what the code confirms. */
  request: CodeRequest;
  /** Tells whether the order needs no code any more. */
  isOrderConfirmed?: () => Promise<boolean>;
  /** Seconds until a new code may be asked for, when one has just been sent. */
  resendAfter?: number;
  /** Called when a code was sent, and when one was checked. Only then it gets the code. */
  onSubmitSuccess?: (answer: CodeResult, mobileNumber: string, code?: string) => void;
}

/** Checks a code. An earlier press may have confirmed the order already, although its answer was lost. */
async function checkCode(
  request: CodeRequest,
  code: string,
  isOrderConfirmed: CodeFormProps['isOrderConfirmed'],
): Promise<CodeResult> {
  const answer = AuthService.checkCode(request, code);
  const isVerified = await answer.then((result) => outcomeOf(result) === 'verified').catch(() => false);
  const isConfirmed = !isVerified && (await isOrderConfirmed?.().catch(() => false));
  return isConfirmed ? { status: OtpStatus.COD_CONFIRMED } : answer;
}

/** Checks an entered code and sends new ones. */
export function useCodeForm({ isOrderConfirmed, resendAfter, onSubmitSuccess, ...props }: CodeFormProps) {
  const request = { ...props.request, isAffirmed: true };
  return useCodeEntry({
    resendAfter,
    async check(code) {
      const answer = await checkCode(request, code, isOrderConfirmed);
      const text = codeRefusalText(answer);
      onSubmitSuccess?.(answer, request.mobileNumber, code);
      return text ? { text, keepsDigits: outcomeOf(answer) !== 'refused' } : undefined;
    },
    async resend() {
      const answer = await AuthService.sendCode(request);
      onSubmitSuccess?.(answer, request.mobileNumber);
      const text = codeRefusalText(answer);
      if (text) throw new ErrorForShopper(text);
      return outcomeOf(answer) === 'sent' ? answer.resendExpiryCounterInSeconds : null;
    },
  });
}
