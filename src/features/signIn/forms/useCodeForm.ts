import { useEffect, useMemo, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { BOXES, type CodeValues, codeOf, NO_CODE } from '@/components/form/shopper/codeBoxes';
import { useFormProps } from '@/components/form/useFormProps';
import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import type { CodeRequest, CodeResult } from '@/features/session/services/AuthGatewayTypes';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import { outcomeOf, refusalOf } from './codeOutcome';

const { t } = I18nService;

export interface CodeFormProps {
  /** Without the dialling code. */
  mobileNumber: string;
  otpOriginSource?: OtpOrigin;
  /** Proves this phone, not the number. */
  verifyingDevice?: boolean;
  /** An order that is paid on delivery and waits for its confirmation. */
  orderId?: string;
  /** Opens a guest's order. */
  isGuestToken?: string;
  isGiftCardVerification?: boolean;
  isLoggedInUser?: boolean;
  getPayload?: (mobileNumber: string) => Record<string, unknown>;
  /** Seconds until a new code may be asked for, when one has just been sent. */
  resendAfter?: number;
  onSubmitClick?: () => void;
  onResendOTPClick?: () => void;
  /** Every answer to a request or a check; with the code, when it was checked. */
  onSubmitSuccess?: (answer: CodeResult, mobileNumber: string, code?: string) => void;
  onSubmitError?: (error: unknown) => void;
}

/** What the codes of this form are for. */
const requestOf = ({ mobileNumber, orderId, ...props }: CodeFormProps): CodeRequest => ({
  mobileNumber,
  purpose: props.otpOriginSource ?? OtpOriginSource.OTHER,
  isForDevice: props.verifyingDevice,
  isAffirmed: true,
  order: orderId === undefined ? undefined : { orderId, guestToken: props.isGuestToken },
  giftCard: props.isGiftCardVerification
    ? { isSignedIn: props.isLoggedInUser ?? false, payload: props.getPayload?.(mobileNumber) }
    : undefined,
});

const ALL_WRONG = Object.fromEntries(BOXES.map((name, index) => [name, String(index + 1)]));
const timeAfter = (seconds = 0): number => (seconds > 0 ? Date.now() + seconds * 1000 : 0);

/** Checks a typed code and sends new ones. */
export function useCodeForm(props: CodeFormProps) {
  const latest = useLatest(props);
  const [refusal, setRefusal] = useState('');
  const [resendAt, setResendAt] = useState(() => timeAfter(props.resendAfter));
  const [isResending, setResending] = useState(false);

  const form = useFormProps<CodeValues>({
    initialValues: NO_CODE,
    validate: () => (refusal ? ALL_WRONG : {}),
    async onSubmit(values, formProps) {
      const code = codeOf(values);
      if (code.length < BOXES.length) {
        setRefusal(t('common:enterValidOtp5Message'));
        return;
      }
      props.onSubmitClick?.();
      try {
        const answer = await AuthGateway.checkCode(requestOf(props), code);
        const why = refusalOf(answer);
        if (outcomeOf(answer) === 'refused') formProps.resetForm(NO_CODE);
        setRefusal(why);
        props.onSubmitSuccess?.(answer, props.mobileNumber, code);
      } catch (error) {
        setRefusal(messageOf(error) || t('common:genericError'));
        props.onSubmitError?.(error);
      }
    },
  });
  useEffect(() => {
    if (refusal !== undefined) form.validateForm();
  }, [form, refusal]);

  const onResendPress = useMemo(
    () =>
      singleFlight(async () => {
        const { onResendOTPClick, onSubmitSuccess, onSubmitError, mobileNumber } = latest.current;
        onResendOTPClick?.();
        setResending(true);
        setRefusal('');
        try {
          const answer = await AuthGateway.sendCode(requestOf(latest.current));
          setResendAt(timeAfter(answer.resendExpiryCounterInSeconds));
          onSubmitSuccess?.(answer, mobileNumber);
        } catch (error) {
          setRefusal(messageOf(error) || t('common:genericError'));
          onSubmitError?.(error);
        } finally {
          setResending(false);
        }
      }),
    [latest],
  );

  return { form, refusal, forgive: () => setRefusal(''), resendAt, isResending, onResendPress };
}
