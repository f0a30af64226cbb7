import { type FieldValues, useFormState } from 'react-hook-form';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';
import { useTokenLook } from '../base/useTokenLook';
import { Button, type ButtonProps } from '../button/Button';
import type { FormProps } from './FormProps';
import { WithFieldError } from './WithFieldError';

interface SubmitButtonProps extends ButtonProps {
  isSubmitting?: boolean;
}

interface Props<Values extends FieldValues> extends SubmitButtonProps {
  /** The form that a press sends, unless there is a handler of its own. */
  formProps?: FormProps<Values>;
}

function SubmitButton({
  isSubmitting = false,
  titleStyle,
  viewClassName = '',
  isTokenizedUIRevampEnabled,
  ...button
}: SubmitButtonProps) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const classes: ButtonProps = isHybris
    ? { viewClassName, textType: 'bold' }
    : {
        textClassName: viewClassName,
        viewClassName: isTokenLook ? undefined : viewClassName,
        tokenTextStyle: isTokenLook ? titleStyle : undefined,
      };
  return (
    <Button
      {...classes}
      testIdButton="btnIsSubmitButton"
      testIdTitle="txtIsSubmitButton"
      {...button}
      isBusy={isSubmitting}
      isTokenizedUIRevampEnabled={isTokenLook}
      titleStyle={titleStyle ?? (isHybris ? theme.form.buttonText : undefined)}
    />
  );
}

function BoundSubmitButton<Values extends FieldValues>({
  formProps,
  isSubmitting,
  onPress = () => formProps.handleSubmit(),
  ...button
}: Props<Values> & { formProps: FormProps<Values> }) {
  const { errors, isSubmitting: isSending } = useFormState({
    control: formProps.control,
    name: 'root' as never,
    exact: true,
  });
  return (
    <>
      <WithFieldError error={errors.root?.message} labelStyle={theme.form.formError} testId="errForm" />
      <SubmitButton {...button} onPress={onPress} isSubmitting={isSubmitting || isSending} />
    </>
  );
}

/** Sends a form. Meanwhile it shows its progress and ignores presses. An error appears above it. */
export function FormButton<Values extends FieldValues>({ formProps, ...button }: Props<Values>) {
  return formProps ? <BoundSubmitButton formProps={formProps} {...button} /> : <SubmitButton {...button} />;
}
