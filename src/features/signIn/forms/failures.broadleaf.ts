import { shownReason } from '@/api/shownError';
import type { FormProps } from '@/components/form/FormProps';
import { type AuthErrorName, AuthFailure } from '@/features/session/broadleaf/AuthError';
import { I18nService } from '@/i18n/I18nService';
import type { SignUpValues } from './useSignUpForm';

const { t } = I18nService;

const reasonOf = (error: unknown): AuthErrorName | undefined =>
  error instanceof AuthFailure ? error.reason : undefined;

function textOf(error: unknown): string {
  const reason = reasonOf(error);
  return reason ? t(`myAccount:authError${reason}`) : shownReason(error);
}

const FIELDS: Partial<Record<AuthErrorName, 'login' | 'password'>> = {
  AlreadyRegistered: 'login',
  WeakPassword: 'password',
};

/** Texts for refusals of the authorisation server. */
export const failures = {
  signIn: textOf,
  /** Shown at the field that it is about, else above the button. */
  showSignUp(error: unknown, form: FormProps<SignUpValues>): void {
    form.setFieldError(FIELDS[reasonOf(error) ?? 'Unknown'] ?? 'root', textOf(error));
  },
  isEmailUnverified: (error: unknown): boolean => reasonOf(error) === 'InactiveUser',
  isEmailInUse: (error: unknown): boolean => reasonOf(error) === 'AlreadyRegistered',
};
