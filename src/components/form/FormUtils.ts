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

  /** Shows a failure at the fields that it names, else above the form's button. */
  handleFormError<Values extends FieldValues>(error: unknown, formProps: FormProps<Values>): void {
    const named = error instanceof ApiClientError ? fieldErrors(error) : {};
    const known = Object.entries(named).filter(([name]) => name in formProps.values);
    const message = reasonForShopper(error);
    if (!(error instanceof ErrorForShopper)) Logger.error('A form could not be sent', error);
    for (const [name, text] of known.length > 0 ? known : [['root', message]]) {
      formProps.setFieldError(name as 'root', text);
    }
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
