import { ApiClientError } from '@/api/ApiClientError';
import { isFinalRefusal } from '@/api/classifyFailure';
import { isSignInRefused, replyOf } from '@/api/sessionRefusals';
import type { FormProps } from '@/components/form/FormProps';
import { FormUtils } from '@/components/form/FormUtils';
import { I18nService } from '@/i18n/I18nService';
import type { SignUpValues } from './useSignUpForm';

const { t } = I18nService;

/** The type of a refusal and the field that it names. */
const reasonOf = (error: unknown): string =>
  error instanceof ApiClientError ? `${error.details.errorType} ${error.details.errors?.[0]?.subject}` : '';

const isEmailInUse = (error: unknown): boolean => reasonOf(error).startsWith('DuplicateUidError');

/** Texts for refusals of the back end. */
export const failures = {
  signInText: (error: unknown): string =>
    t(isSignInRefused(replyOf(error)) ? 'myAccount:wrongCredentialsErrorMessage' : 'common:genericError'),
  /** Shown at the field that it is about, else above the button. */
  showSignUpError(error: unknown, form: FormProps<SignUpValues>): void {
    if (isEmailInUse(error)) form.setFieldError('login', t('myAccount:signUpAccountExists'));
    else FormUtils.handleFormError(error, form);
  },
  isEmailUnverified: (_error: unknown): boolean => false,
  mayConcernNumber: (error: unknown): boolean =>
    isFinalRefusal(error) && !/uid|login|password|name|birth/i.test(reasonOf(error)),
  isEmailInUse,
};
