import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { outcomeOf, refusalOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { singleFlight } from '@/utils/singleFlight';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

const { t } = I18nService;

/** The error of a number that needs a code. */
export function numberMessage(number: string): string {
  const { phoneNumberLength } = LocaleService.current();
  if (number === '') return t('myAccount:validateNumber');
  if (number.length < phoneNumberLength)
    return t('myAccount:pleaseEnterValidNum', { num: phoneNumberLength });
  return t('myAccount:verifyYourNumberError');
}

/** The requested code. The sheet shows a spinner until the first one is sent. */
interface AskedCode {
  number: string;
  resendAfter?: number;
  isSent: boolean;
}

/** Confirms the sender's phone number with a code. */
export function useSenderVerification() {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const dispatch = useDispatch();
  const isVerified = useSelector(GiftCardSelector.isSenderProved);
  const [asked, setAsked] = useState<AskedCode>();

  const close = () => setAsked(undefined);

  const ask = useMemo(
    () =>
      singleFlight(
        async (number: string, isOwner: boolean) => {
          /** Updates the sheet while it still asks for this number. */
          const change = (next?: Partial<AskedCode>) =>
            setAsked((now) => (now?.number === number ? next && { ...now, ...next } : now));
          try {
            const answer = await AuthService.sendCode({
              mobileNumber: number,
              purpose: OtpOriginSource.OTHER,
              giftCard: { isSignedIn: isOwner },
            });
            if (outcomeOf(answer) === 'used up') {
              change();
              AlertHelper.showAlert('', refusalOf(answer));
              return;
            }
            if (outcomeOf(answer) !== 'sent') AlertHelper.error({ message: t('common:genericError') });
            change({ isSent: true, resendAfter: answer.resendExpiryCounterInSeconds });
          } catch {
            // The sheet stays: a further code can be asked for there.
            change({ isSent: true });
            AlertHelper.error({ message: t('common:genericError') });
          }
        },
        (number) => number,
      ),
    [],
  );

  return {
    isSignedIn,
    isVerified,
    asked,
    close,
    ask(number: string): void {
      // Set even while the code is still on its way and the sheet was closed.
      setAsked({ number, isSent: false });
      ask(number, isSignedIn);
    },
    verified(): void {
      dispatch(GiftCardActions.senderProved(true));
      close();
      AlertHelper.success({ message: t('myAccount:mobileNumberVerified') });
    },
    /** Opens the number for editing. It has to be confirmed again. */
    edit: () => dispatch(GiftCardActions.senderProved(false)),
  };
}
