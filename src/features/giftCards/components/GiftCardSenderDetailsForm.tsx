/*
 * Collects the buyer's details and, where the new gift card flow is enabled, passes them on only
 * once a code has confirmed the phone number. The contact form reports its values to the parent's
 * ref and to the store. Its verify button requests a code, which opens a sheet with a spinner
 * first and the code form after sending. A verified answer confirms the sender, and from then on
 * submitting reaches onSubmitPress.
 */
import type { RefObject } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { FormProps } from '@/components/form/FormProps';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { outcomeOf } from '@/features/session/codeOutcome';
import { MobileNumberOtpForm } from '@/features/signIn/forms/MobileNumberOtpForm';
import { ClickCollectContactForm } from '@/features/storeLocator/components/ClickCollectContactForm';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { getUnverifiedNumberError, useSenderVerification } from '../hooks/useSenderVerification';
import type { Sender } from '../services/GiftCardServiceTypes';
import { GiftCardActions } from '../state/GiftCardActions';

interface Props {
  /** Filled with the form, for the button that sends it. */
  form: RefObject<FormProps<Sender> | undefined>;
  /** First values of the form. */
  sender: Sender;
  /** Called with valid details. */
  onSubmitPress: (sender: Sender) => unknown;
}

/** The buyer's details. Where the shop asks for it, a code confirms the phone number. */
export function GiftCardSenderDetailsForm({ form, sender, onSubmitPress }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const verification = useSenderVerification();
  const isVerificationRequired = ConfigHelper.isNewGiftCardFlowEnabled();

  // Places the error on the number field. It serves a verify press with a number of the wrong
  // length as well as an attempt to send unverified details.
  const showNumberError = (number: string) =>
    form.current?.setFieldError('mobileNumber', getUnverifiedNumberError(number));

  function onPhoneVerifyPress(): void {
    // Until the contact form has reported itself the ref is empty, and the number counts as an
    // empty text.
    const number = form.current?.values.mobileNumber ?? '';
    // The button has two roles. For a verified number it goes back to editing; otherwise it
    // requests a code, but only if the length is exactly that of the locale. Where eight digits
    // are needed, seven lead to an error and no request.
    if (verification.isVerified) verification.editNumber();
    else if (number.length === LocaleService.current().phoneNumberLength) verification.requestCode(number);
    else showNumberError(number);
  }

  // While this is set the sheet is open, and its isSent decides between the spinner and the code
  // form.
  const { requestedCode } = verification;
  return (
    <>
      <ClickCollectContactForm
        title={t('giftCard:senderDetails')}
        collector={sender}
        proof={
          isVerificationRequired
            ? { isVerified: verification.isVerified, onVerifyPress: onPhoneVerifyPress }
            : undefined
        }
        onValueChange={(next) => {
          // Renewed with each report, so the handlers here read the current number and not the one
          // from an earlier render.
          form.current = next;
          dispatch(GiftCardActions.senderTyped(next.values));
        }}
        onSubmitPress={(typed) => {
          // Stops unverified details just before they would leave the component, and shows the
          // reason at the number field. Without required verification this check does not apply.
          if (isVerificationRequired && !verification.isVerified) return showNumberError(typed.mobileNumber);
          return onSubmitPress(typed);
        }}
      >
        <Text isQuiet>{t('giftCard:senderInfo')}</Text>
      </ClickCollectContactForm>
      <BottomSheetModal
        isModalVisible={requestedCode !== undefined}
        onCloseModal={verification.close}
        aria-label={t('screenTitle:verifyYourNumber')}
        testID="verifySender"
        content={
          requestedCode && (
            <View style={styles.sheet}>
              {requestedCode.isSent ? (
                <MobileNumberOtpForm
                  request={{
                    mobileNumber: requestedCode.number,
                    purpose: OtpOriginSource.OTHER,
                    giftCard: { isSignedIn: verification.isSignedIn },
                  }}
                  resendAfter={requestedCode.resendAfter}
                  onChangeMobileNumber={verification.close}
                  onSubmitSuccess={(answer, number, code) => {
                    // An answer confirms the number only if it belongs to an entered code and its
                    // outcome is verified; anything else leaves the state as it is.
                    if (!code || outcomeOf(answer) !== 'verified') return;
                    // Late answers about an earlier number are ignored.
                    if (form.current?.values.mobileNumber !== number) return;
                    // Reached only if the field still holds the number that was checked. If the
                    // code was for 501234567 and the field now says 507654321, the handler has
                    // already returned.
                    verification.confirmSender();
                    // Clears the error that has been corrected.
                    form.current?.setFieldTouched('mobileNumber');
                  }}
                />
              ) : (
                <LoadingSpinner visible />
              )}
            </View>
          )
        }
      />
    </>
  );
}

/**
 * The minimum height keeps the sheet from being tiny while it holds just the spinner.
 */
const styles = createStyles(({ layout }) => ({
  sheet: { minHeight: 280, padding: layout.screenPadding },
}));
