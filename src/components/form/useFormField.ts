import { useCallback, useEffect } from 'react';
import { type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { View } from 'react-native';
import { Focus } from '@/platform/Focus';
import type { FormProps } from './FormProps';

export interface FieldBinding<Values extends FieldValues> {
  formProps: FormProps<Values>;
  name: FieldPath<Values>;
}

/** Binds a control to one field of a form; it is drawn again when that field changes. */
export function useFormField<Values extends FieldValues>({ formProps, name }: FieldBinding<Values>) {
  const { field, fieldState } = useController({ control: formProps.control, name });
  const message = fieldState.error?.message ?? '';

  // Rules apply to visible fields only.
  useEffect(() => {
    formProps.validateForm();
    return () => formProps.validateForm();
  }, [formProps]);

  const { ref } = field;
  const place = useCallback((view: View | null) => ref(view && { focus: () => Focus.moveTo(view) }), [ref]);

  return {
    value: field.value as unknown,
    message,
    isTouched: fieldState.isTouched,
    /** The message, once the shopper has left the field. */
    error: fieldState.isTouched ? message : '',
    setValue: (value: unknown) => formProps.setFieldValue(name, value),
    onBlur: field.onBlur,
    /** Ref for the control's view or text input, where the form scrolls to when this is the first wrong field. */
    place,
    input: ref,
  };
}
