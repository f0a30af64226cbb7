import type { Ref } from 'react';
import { type FieldPath, type FieldValues, useWatch } from 'react-hook-form';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { DisallowedInputCharacters } from '../DisallowedInputCharacters';
import { FormField } from '../FormField';
import type { FormProps } from '../FormProps';
import { FormTextInput, type FormTextInputHandle } from '../FormTextInput';
import { PasswordStrengthIndicator } from '../PasswordStrengthIndicator';
import { fieldRules } from './fieldRules';

interface Props<Values extends FieldValues> {
  formProps: FormProps<Values>;
  name: FieldPath<Values>;
  label?: string;
  ref?: Ref<FormTextInputHandle>;
  onSubmitEditing?: () => void;
}

/** A password that is being chosen, and how strong it is. */
export function NewPasswordField<Values extends FieldValues>({
  label,
  onSubmitEditing,
  ref,
  ...field
}: Props<Values>) {
  const { t } = useTranslation();
  const password = useWatch({ control: field.formProps.control, name: field.name }) as string;
  const isRefused = !fieldRules.newPassword().safeParse(password).success;
  return (
    <FormField label={label ?? t('myAccount:password')}>
      <FormTextInput
        {...field}
        ref={ref}
        inputType="password"
        autoComplete="new-password"
        placeholder={t('myAccount:enterPassword')}
        disallowedCharacters={
          LocaleService.current().isRegionGCC ? DisallowedInputCharacters.password : undefined
        }
        onSubmitEditing={onSubmitEditing}
        testID="txtEnterPassword"
      />
      {password !== '' && <PasswordStrengthIndicator password={password} isRefused={isRefused} />}
    </FormField>
  );
}
