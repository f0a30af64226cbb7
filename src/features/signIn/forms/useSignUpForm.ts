/*
 * Validates the sign-up fields, registers the account and tells the screen how that ended. The
 * proof of the mobile number comes from outside: it takes part in the validation, is sent with the
 * registration, and its number is written into the form when the proof changes. A submit calls
 * onSubmitClick, then the service, then either onSubmitSuccess or onSubmitFailure; if the session
 * has changed meanwhile, it calls neither. The back end decides whether a proof is needed and
 * whether the number is sent.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { useFormProps } from '@/components/form/useFormProps';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { hasNumberVerification, isVerificationMandatory } from '@/features/session/registrationRules';
import { AuthService } from '@/features/session/services/AuthService';
import { SessionChanged } from '@/features/session/services/sessionChanges';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import type { TokenRecord } from '@/storage/tokenStorage';
import { failures } from './failures';
import type { useNumberProof } from './useNumberProof';

/**
 * Two fields are sent under other names: login as email, and subscribeNewsLetter as
 * receiveNewsletter.
 */
export interface SignUpValues {
  fullName: string;
  login: string;
  password: string;
  mobileNumber: string;
  dateOfBirthDay: string;
  dateOfBirthMonth: string;
  subscribeNewsLetter: boolean;
  dataProcessingConsent: boolean;
}

export interface SignUpFormProps {
  isFromBasket: boolean;
  /** Known already, from an order that was placed as a guest. */
  knownValues: Partial<Pick<SignUpValues, 'fullName' | 'login' | 'mobileNumber'>>;
  orderCode?: string;
  /** Without the boxes for consent and newsletter neither is sent. */
  hasConsents?: boolean;
  /**
   * The caller owns the hook, so that its number field and this form see the same proof.
   */
  number: Pick<ReturnType<typeof useNumberProof>, 'proof' | 'edit'>;
  onSubmitClick?: () => void;
  /** Called without a token when the shopper must first open a link in an e-mail. */
  onSubmitSuccess: (token: TokenRecord | undefined) => unknown;
  /**
   * Called after the error was shown at the form, and not at all when the session has changed.
   */
  onSubmitFailure: (error: unknown) => void;
}

/**
 * The known values are spread over these. A key that is left out keeps its empty value, but one
 * given as undefined would replace it.
 */
const NOTHING: SignUpValues = {
  fullName: '',
  login: '',
  password: '',
  mobileNumber: '',
  dateOfBirthDay: '',
  dateOfBirthMonth: '',
  subscribeNewsLetter: false,
  dataProcessingConsent: false,
};

/** True when the number has to be confirmed before the account is created. */
const needsProof = (isFromBasket: boolean): boolean =>
  isHybris
    ? isVerificationMandatory(isFromBasket)
    : ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow();

/**
 * Runs only on Hybris, and only after the account was created.
 */
function reportChoices({ subscribeNewsLetter }: SignUpValues): void {
  report('consent_process_tick', 'tick', 'privacy_consent_tick');
  if (subscribeNewsLetter) report('sign_up_subscribe_tick', 'tick', 'sign_up_subscribe_tick');
  else report('sign_up_subscribe_untick', 'untick', 'sign_up_subscribe_untick');
}

/** Creates an account from the form. */
export function useSignUpForm({
  isFromBasket,
  knownValues,
  orderCode,
  hasConsents = true,
  number: { proof, edit },
  ...handlers
}: SignUpFormProps) {
  const isProofNeeded = needsProof(isFromBasket);
  // Where this is false, the registration gets no number, even if the field is filled.
  const hasNumber = isHybris ? hasNumberVerification() : LocaleService.current().isRegionGCC;

  // A function, because the rules for the date of birth need the current values and the check of
  // the number needs the current proof.
  const schema = (values: SignUpValues) => {
    const number = fieldRules.mobileNumber();
    return z.object({
      fullName: fieldRules.fullName(),
      login: fieldRules.email(),
      password: fieldRules.newPassword(),
      mobileNumber: isProofNeeded
        ? number.refine(() => proof.isVerified, I18nService.t('myAccount:verifyYourNumberError'))
        : number,
      ...fieldRules.dateOfBirth(values),
      dataProcessingConsent: fieldRules.consent(),
    });
  };

  const form = useFormProps<SignUpValues>({
    initialValues: { ...NOTHING, ...knownValues },
    validate: FormUtils.validate(schema),
    async onSubmit(values, formProps) {
      Keyboard.dismiss();
      handlers.onSubmitClick?.();
      // What is left in account is the name, the password and the two parts of the date of birth.
      // The others are sent under another name or only on a condition.
      const { login: email, mobileNumber, subscribeNewsLetter, dataProcessingConsent, ...account } = values;
      let token: TokenRecord | undefined;
      try {
        // Spreading false adds no keys: without the boxes the service gets no answer about
        // consent, rather than a refusal.
        token = await AuthService.register({
          ...account,
          email,
          ...(hasConsents && { dataProcessingConsent, receiveNewsletter: subscribeNewsLetter }),
          mobileNumber: hasNumber ? mobileNumber : undefined,
          otp: proof.otp,
          linksFoundAccount: proof.linksFoundAccount,
          orderCode,
          isFromBasket,
        });
      } catch (error) {
        // The shopper has left the page meanwhile.
        if (error instanceof SessionChanged) return;
        // The code may have expired since the number was confirmed.
        if (proof.isVerified && failures.mayConcernNumber(error)) {
          // Without a proof the schema fails again where one is needed, so the shopper cannot
          // resend the refused code.
          edit();
          formProps.setFieldTouched('mobileNumber');
        }
        failures.showSignUpError(error, formProps);
        handlers.onSubmitFailure(error);
        return;
      }
      // Stands outside the try, so that an error from the screen's own handler is not taken for a
      // refused registration.
      if (isHybris) reportChoices(values);
      await handlers.onSubmitSuccess(token);
    },
  });
  // After edit the proof has no number, so the text in the field stays and only the validation is
  // repeated.
  useEffect(() => {
    // The number from the code's page replaces the one that was typed here.
    if (proof.mobileNumber !== undefined) form.setFieldValue('mobileNumber', proof.mobileNumber);
    // A change of the proof alone can make the same number valid or invalid, although no value in
    // the form has changed.
    form.validateForm();
  }, [form, proof]);
  return { form, isProofNeeded, hasNumber };
}
