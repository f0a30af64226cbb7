import { useState } from 'react';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { SessionChanged } from '@/features/session/services/sessionChanges';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import type { TokenRecord } from '@/storage/tokenStorage';
import { failures } from './failures';

export interface SignInFormHandlers {
  /** The shopper gives a mobile number in place of an e-mail address. */
  isMobile: boolean;
  setMobile: (isMobile: boolean) => void;
  onSubmitClick?: () => void;
  onSubmitSuccess: (token: TokenRecord) => unknown;
  onSubmitFailure: (error: unknown) => void;
}

const schema = () =>
  z.object({
    username: fieldRules.email('myAccount:enterEmailAddress'),
    mobilenumber: fieldRules.mobileNumber('myAccount:validateNumber'),
    password: isHybris ? fieldRules.newPassword() : fieldRules.filled('myAccount:requiredPasswordMessage'),
  });

const initialValues = { username: '', mobilenumber: '', password: '' };

/** Signs in by e-mail address or, where the shop allows it, by mobile number. */
export function useSignInForm({
  isMobile,
  setMobile,
  onSubmitClick,
  onSubmitSuccess,
  onSubmitFailure,
}: SignInFormHandlers) {
  const [isContinue, setContinue] = useState(false);

  const form = useFormProps({
    initialValues,
    validate: FormUtils.validate(schema),
    async onSubmit({ username, mobilenumber, password }, formProps) {
      if (isContinue) {
        setContinue(false);
        return;
      }
      Keyboard.dismiss();
      onSubmitClick?.();
      const name = isMobile ? LocaleService.current().isdCode + mobilenumber : username;
      let token: TokenRecord;
      try {
        token = await AuthService.signInWithPassword(name, password);
      } catch (error) {
        // The shopper has left the page meanwhile.
        if (error instanceof SessionChanged) return;
        onSubmitFailure(error);
        // The page itself explains this one.
        if (failures.isEmailUnverified(error)) return;
        const text = failures.signInText(error);
        formProps.setFieldError('root', text);
        if (isHybris) AlertHelper.showAlert(I18nService.t('myAccount:submitErrorTitle'), text);
        return;
      }
      await onSubmitSuccess(token);
    },
  });

  return {
    form,
    canUseMobile: isHybris && ConfigHelper.signInWithPhoneEnabled(),
    /** The password is not asked yet: a number pad has no key to go on to it. */
    isContinue,
    switchMode() {
      setMobile(!isMobile);
      // The last failure was about the other name.
      form.resetForm(form.values);
      setContinue(!isMobile && form.values.password === '');
    },
  };
}
