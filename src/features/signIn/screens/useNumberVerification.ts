import { useEffect, useRef, useState } from 'react';
import { reasonForShopper } from '@/api/messageForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { OtpOrigin } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { UserRepository } from '@/features/session/services/UserRepository';
import { attempt } from '@/features/session/state/attempt';
import { isHybris } from '@/root';
import { MobileNumberViewMode as Mode, type NumberViewMode } from '../components/MobileNumberViewMode';

interface Options {
  purpose: OtpOrigin;
  firstMode: NumberViewMode;
  firstNumber: string;
  /** Seconds until a new code may be asked for, when one has just been sent. */
  resendAfter?: number;
  onVerified: (answer: CodeResult, mobileNumber: string, code: string) => unknown;
}

/** Steps of confirming a number or a phone: entering the number, sending a code and checking it. */
export function useNumberVerification({ purpose, firstMode, firstNumber, onVerified, ...options }: Options) {
  const [mode, setMode] = useState(firstMode);
  const [mobileNumber, setMobileNumber] = useState(firstNumber);
  const [resendAfter, setResendAfter] = useState(options.resendAfter);
  /** Says that no code is sent any more. */
  const [finalRefusal, setFinalRefusal] = useState('');
  /** The right code for a number that another account has. */
  const [provenCode, setProvenCode] = useState('');
  const verifyingDevice = mode === Mode.VERIFY_DEVICE;
  const isCodeAsked = mode === Mode.VERIFY_MOBILE || verifyingDevice;
  const [isSending, setSending] = useState(isCodeAsked && resendAfter === undefined);
  const isOpen = useRef(true);
  /** The shopper has not decided yet whether to move a number here from another account. */
  const isMoveOpen = useRef(false);

  function onAnswer(answer: CodeResult, number: string, code = ''): void {
    const outcome = outcomeOf(answer);
    isMoveOpen.current = outcome === 'number in use';
    if (outcome === 'sent') {
      setResendAfter(answer.resendExpiryCounterInSeconds);
      if (!isCodeAsked) setMode(Mode.VERIFY_MOBILE);
    }
    if (outcome === 'number in use') {
      setProvenCode(code);
      setMode(Mode.MOBILE_IN_USE);
    }
    if (outcome === 'verified') onVerified(answer, number, code);
    if (outcome === 'used up') setFinalRefusal(codeRefusalText(answer));
  }

  /** Returns the reason for a refusal; nothing when the code was sent. */
  async function requestCode(number: string, isAffirmed = false): Promise<string> {
    setMobileNumber(number);
    try {
      // Another number needs a proof of its own.
      const code = isAffirmed ? provenCode : '';
      const request = { mobileNumber: number, purpose, isAffirmed, isProven: code !== '' };
      const answer = await AuthService.sendCode({ ...request, isForDevice: verifyingDevice });
      onAnswer(answer, number, code);
      // A final answer is on the page already.
      return outcomeOf(answer) === 'used up' ? '' : codeRefusalText(answer);
    } catch (error) {
      return reasonForShopper(error);
    }
  }

  /** Sends a code for requests without a form, which can't show a refusal. */
  async function sendCode(isAffirmed = false): Promise<void> {
    setSending(true);
    const refusal = await requestCode(mobileNumber, isAffirmed);
    setSending(false);
    if (refusal && isOpen.current) AlertHelper.showAlert('', refusal);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first render decides whether to send a code.
  useEffect(() => {
    if (isSending) sendCode();
    return () => {
      isOpen.current = false;
      if (isHybris && isMoveOpen.current)
        attempt('Withdrawing the move of a number', () => UserRepository.withdrawMobileMove({}));
    };
  }, []);

  return {
    purpose,
    mode,
    mobileNumber,
    resendAfter,
    finalRefusal,
    isSending,
    verifyingDevice,
    onAnswer,
    requestCode,
    changeNumber: () => setMode(Mode.CONFIRM_MOBILE),
    /** The shopper insists on a number that another account has: its code decides. */
    insistOnNumber: () => sendCode(true),
  };
}
