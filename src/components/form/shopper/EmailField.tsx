import type { FieldValues } from 'react-hook-form';
import { useTranslation } from '@/i18n/useTranslation';
import { FormField } from '../FormField';
import { FormTextInput, type FormTextInputProps } from '../FormTextInput';

/** The shopper's e-mail address. */
export function EmailField<Values extends FieldValues>(input: FormTextInputProps<Values>) {
  const { t } = useTranslation();
  return (
    <FormField label={t('myAccount:email')} testID="lblEmail">
      <FormTextInput inputType="email" placeholder={t('myAccount:enterEmail')} testID="txtEmail" {...input} />
    </FormField>
  );
}
