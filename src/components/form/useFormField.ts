import { useEffect } from 'react';
import { type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { FormProps } from './FormProps';

export interface FieldBinding<Values extends FieldValues> {
  formProps: FormProps<Values>;
  name: FieldPath<Values>;
}

/** Binds a control to one field of a form; it is drawn again when that field changes. */
export function useFormField<Values extends FieldValues>({ formProps, name }: FieldBinding<Values>) {
  const { field, fieldState } = useController({ control: formProps.control, name });
  const message = fieldState.error?.message ?? '';

  // Rules count for what is on the screen.
  useEffect(() => {
    formProps.validateForm();
    return () => formProps.validateForm();
  }, [formProps]);

  return {
    value: field.value as unknown,
    message,
    isTouched: fieldState.isTouched,
    /** The message once the shopper has been there. */
    error: fieldState.isTouched ? message : '',
    setValue: (value: unknown) => formProps.setFieldValue(name, value),
    onBlur: field.onBlur,
    /** Whatever has `focus()`: the form goes there when this field is the first wrong one. */
    ref: field.ref,
  };
}
