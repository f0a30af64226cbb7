import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { singleFlight } from '@/utils/singleFlight';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

const { t } = I18nService;

/** The error of a number that needs a code. */
export function getUnverifiedNumberError(number: string): string {
  const { phoneNumberLength } = LocaleService.current();
  if (number === '') return t('myAccount:validateNumber');
  if (number.length < phoneNumberLength)
    return t('myAccount:pleaseEnterValidNum', { num: phoneNumberLength });
  return t('myAccount:verifyYourNumberError');
}

/** The requested code. The sheet shows a spinner until the first one is sent. */
interface RequestedCode {
  number: string;
  resendAfter?: number;
  isSent: boolean;
}

/** Confirms the sender's phone number with a code. */
export function useSenderVerification() {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const dispatch = useDispatch();
  const isVerified = useSelector(GiftCardSelector.isSenderProved);
  const [requestedCode, setRequestedCode] = useState<RequestedCode>();

  const close = () => setRequestedCode(undefined);

  const requestCode = useMemo(
    () =>
      singleFlight(
        async (number: string, isOwner: boolean) => {
          /** Updates the sheet while it still asks for this number. */
          const updateSheet = (next?: Partial<RequestedCode>) =>
            setRequestedCode((now) => (now?.number === number ? next && { ...now, ...next } : now));
          try {
            const response = await AuthService.sendCode({
              mobileNumber: number,
              purpose: OtpOriginSource.OTHER,
              giftCard: { isSignedIn: isOwner },
            });
            if (outcomeOf(response) === 'used up') {
              updateSheet();
              AlertHelper.showAlert('', codeRefusalText(response));
              return;
            }
            if (outcomeOf(response) !== 'sent') AlertHelper.error({ message: t('common:genericError') });
            updateSheet({ isSent: true, resendAfter: response.resendExpiryCounterInSeconds });
          } catch {
            // The sheet stays: a further code can be asked for there.
            updateSheet({ isSent: true });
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
    requestedCode,
    close,
    requestCode(number: string): void {
      // Set even while the code is still on its way and the sheet was closed.
      setRequestedCode({ number, isSent: false });
      requestCode(number, isSignedIn);
    },
    confirmSender(): void {
      dispatch(GiftCardActions.senderProved(true));
      close();
      AlertHelper.success({ message: t('myAccount:mobileNumberVerified') });
    },
    /** Opens the number for editing. It has to be confirmed again. */
    editNumber: () => dispatch(GiftCardActions.senderProved(false)),
  };
}
