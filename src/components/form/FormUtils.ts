import type { FieldValues } from 'react-hook-form';
import type { ZodType } from 'zod';
import { ApiClientError } from '@/api/ApiClientError';
import { errorEntries } from '@/api/callFacts';
import { ErrorForShopper } from '@/api/ErrorForShopper';
import { reasonForShopper } from '@/api/messageForShopper';
import { I18nService } from '@/i18n/I18nService';
import { DateUtil } from '@/utils/DateUtil';
import { Logger } from '@/utils/Logger';
import type { FieldMessages, FormProps } from './FormProps';

const { t } = I18nService;

/** The back end's errors for single fields, by its own field names. */
function fieldErrors({ details, message }: ApiClientError): FieldMessages {
  const entries = details.errors ?? errorEntries(details.original);
  return Object.fromEntries(
    entries.flatMap((entry) => (entry.subject ? [[entry.subject, entry.message || message]] : [])),
  );
}

export const FormUtils = {
  /**
   * Makes a form's `validate` from a schema. The schema is built for each check and gets the values, because zod runs
   * rules over several fields only when all others pass.
   */
  validate:
    <Values extends FieldValues>(getSchema: (values: Values) => ZodType) =>
    (values: Values): FieldMessages => {
      const errors: FieldMessages = {};
      for (const { path, message } of getSchema(values).safeParse(values).error?.issues ?? []) {
        errors[path.join('.') || 'root'] ??= message;
      }
      return errors;
    },

  /** Shows a failure at the fields that it names, or above the form's button if none of them is visible. */
  handleFormError<Values extends FieldValues>(error: unknown, formProps: FormProps<Values>): void {
    if (!(error instanceof ErrorForShopper)) Logger.error('A form could not be sent', error);
    const messages = error instanceof ApiClientError ? fieldErrors(error) : {};
    const names = Object.keys(messages).filter((name) => name in formProps.values);
    for (const name of names) formProps.setFieldError(name as 'root', messages[name]);
    if (names.some((name) => formProps.errors[name])) return;
    formProps.setFieldError('root', reasonForShopper(error));
  },

  /** Tells whether the chosen day exists in that month. */
  validateDateForMonth<Values extends FieldValues>(
    month: string,
    { values }: Pick<FormProps<Values>, 'values'>,
  ) {
    const { dateOfBirthDay: day } = values;
    return !day || DateUtil.getDatesInMonthOptions(month).some(({ value }) => value === day);
  },

  /** A country's words for its larger division (`city`) and the smaller one (`state`). */
  formLabel(countryCode = ''): { city: string; state: string } {
    const country = countryCode.toLowerCase();
    if (country === 'in') return { city: t('common:state'), state: t('myAccount:city') };
    return { city: t(country === 'ae' ? 'myAccount:emirate' : 'myAccount:city'), state: t('common:area') };
  },

  fullnameRegex: /^(?=.*\p{L})[\p{L}\p{M} .'’-]+$/u,
  addressRegex: /^(?=.*[\p{L}\p{N}])[\p{L}\p{M}\p{N} .,،'’"#&()/:+-]+$/u,
  /** Digits without a zero in front. */
  numberRegex: /^[1-9]\d*$/,
  passwordSymbolRegex: /[^A-Za-z\d\s]/,
  passwordNumberRegex: /\d/,
  passwordLowercaseRegex: /[a-z]/,
  passwordUppercaseRegex: /[A-Z]/,
};
