import { type FieldValues, useFormState } from 'react-hook-form';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';
import { Button, type ButtonProps } from '../button/Button';
import type { FormProps } from './FormProps';
import { WithFieldError } from './WithFieldError';

interface Props<Values extends FieldValues> extends ButtonProps {
  formProps: FormProps<Values>;
}

/** Sends a form. Meanwhile it shows its progress and ignores presses. An error appears above it. */
export function FormButton<Values extends FieldValues>({ formProps, ...button }: Props<Values>) {
  const { errors, isSubmitting } = useFormState({
    control: formProps.control,
    name: 'root' as never,
    exact: true,
  });
  return (
    <>
      <WithFieldError error={errors.root?.message} labelStyle={theme.form.formError} testId="errForm" />
      <Button
        testIdButton="btnIsSubmitButton"
        testIdTitle="txtIsSubmitButton"
        {...button}
        onPress={() => formProps.handleSubmit()}
        isBusy={isSubmitting}
        titleStyle={isHybris ? theme.form.buttonText : undefined}
      />
    </>
  );
}
