import { reasonForShopper } from '@/api/messageForShopper';
import type { FormProps } from '@/components/form/FormProps';
import { type AuthErrorName, AuthFailure } from '@/features/session/broadleaf/AuthError';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { SignUpValues } from './useSignUpForm';

const { t } = I18nService;

const readAuthErrorName = (error: unknown): AuthErrorName | undefined =>
  error instanceof AuthFailure ? error.reason : undefined;

/** What shoppers can do something about. All other failures are steps between app and server. */
const TEXTS: Partial<Record<AuthErrorName, TextKey>> = {
  AlreadyRegistered: 'myAccount:authErrorAlreadyRegistered',
  InactiveUser: 'myAccount:authErrorInactiveUser',
  SessionActive: 'myAccount:authErrorSessionActive',
  WeakPassword: 'myAccount:authErrorWeakPassword',
  WrongCredentials: 'myAccount:authErrorWrongCredentials',
};

function textOf(error: unknown): string {
  const text = TEXTS[readAuthErrorName(error) ?? 'Unknown'];
  return text ? t(text) : reasonForShopper(error);
}

const FIELDS: Partial<Record<AuthErrorName, 'login' | 'password'>> = {
  AlreadyRegistered: 'login',
  WeakPassword: 'password',
};

/** Texts for refusals of the authorisation server. */
export const failures = {
  signInText: textOf,
  /** Shown at the field that it is about, else above the button. */
  showSignUpError(error: unknown, form: FormProps<SignUpValues>): void {
    form.setFieldError(FIELDS[readAuthErrorName(error) ?? 'Unknown'] ?? 'root', textOf(error));
  },
  isEmailUnverified: (error: unknown): boolean => readAuthErrorName(error) === 'InactiveUser',
  mayConcernNumber: (error: unknown): boolean => readAuthErrorName(error) === 'RegisterForm',
  isEmailInUse: (error: unknown): boolean => readAuthErrorName(error) === 'AlreadyRegistered',
};
