import { type FieldValues, useFormState } from 'react-hook-form';
import { isDovrin } from '@/config/conceptThemes';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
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
      <WithFieldError error={errors.root?.message} labelStyle={styles.error} testId="errForm" />
      <Button
        testIdButton="btnIsSubmitButton"
        testIdTitle="txtIsSubmitButton"
        {...button}
        onPress={() => formProps.handleSubmit()}
        isBusy={isSubmitting}
        titleStyle={isHybris && styles.title}
      />
    </>
  );
}

const styles = createStyles(() => ({
  error: { textAlign: 'center', width: '100%', marginBottom: 12 },
  // Inter sits higher in its line than Lato does.
  title: { fontSize: 16, lineHeight: 24, marginTop: isDovrin() && PlatformUtils.isIOS() ? 4 : 0 },
}));
