import { useEffect, useState } from 'react';
import { reasonForShopper } from '@/api/messageForShopper';
import { I18nService } from '@/i18n/I18nService';
import { useBusyPress } from '../../button/useBusyPress';
import { AlertHelper } from '../../notice/AlertHelper';
import { useFormProps } from '../useFormProps';
import { BOXES, type CodeValues, codeOf, DIGITS, NO_CODE } from './codeInBoxes';

const { t } = I18nService;

/** The reason why the code has to be entered again. */
interface CodeRefusal {
  text: string;
  /** Keeps the digits, because the error says nothing about them. */
  keepsDigits?: boolean;
}

interface CodeEntryOptions {
  length?: number;
  /** Seconds until a new code may be asked for, when one has just been sent. */
  resendAfter?: number;
  check: (code: string) => Promise<CodeRefusal | undefined>;
  /** Resolves to the seconds until the next one can be requested; to null if none was sent, because none is needed. */
  resend: () => Promise<number | null | undefined>;
}

const NONE: CodeRefusal = { text: '' };
const ALL_WRONG = Object.fromEntries(BOXES.map((name, index) => [name, String(index + 1)]));
const timeAfter = (seconds = 0): number => (seconds > 0 ? Date.now() + seconds * 1000 : 0);

const refusalFor = (error: unknown): CodeRefusal => ({ text: reasonForShopper(error), keepsDigits: true });

/**
 * Entry and check of a code, with the request for a new one. An error stays until the code is edited; an unanswered
 * check can be repeated.
 */
export function useCodeEntry({ length = DIGITS, resendAfter, check, resend }: CodeEntryOptions) {
  const [refusal, setRefusal] = useState(NONE);
  const isWrong = refusal.text !== '' && !refusal.keepsDigits;
  const [resendAt, setResendAt] = useState(() => timeAfter(resendAfter));

  const form = useFormProps<CodeValues>({
    initialValues: NO_CODE,
    validate: () => (isWrong ? ALL_WRONG : {}),
    async onSubmit(values, formProps) {
      const code = codeOf(values);
      if (code.length < length) {
        setRefusal({ text: t(length === DIGITS ? 'common:enterValidOtp5Message' : 'common:enterWholeCode') });
        return;
      }
      const newRefusal = await check(code).catch(refusalFor);
      if (newRefusal && !newRefusal.keepsDigits) formProps.resetForm(NO_CODE);
      setRefusal(newRefusal ?? NONE);
    },
  });
  useEffect(() => {
    if (isWrong !== undefined) form.validateForm();
  }, [form, isWrong]);

  const { isBusy: isResending, onPress: onResendPress } = useBusyPress(async () => {
    setRefusal(NONE);
    try {
      const seconds = await resend();
      if (seconds === null) return;
      setResendAt(timeAfter(seconds));
      AlertHelper.success({ message: t('myAccount:otpSent'), duration: 3000 });
    } catch (error) {
      setRefusal(refusalFor(error));
    }
  });
  return {
    length,
    form,
    refusal: refusal.text,
    isWrong,
    clearRefusal: () => setRefusal(NONE),
    resendAt,
    isResending,
    onResendPress,
  };
}
