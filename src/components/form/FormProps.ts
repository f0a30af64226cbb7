import type { Control, FieldPath, FieldValues } from 'react-hook-form';

/** Messages by field name; "root" is for the whole form. */
export type FieldMessages = Record<string, string>;

/**
 * A form's state and handlers, as `useFormProps` makes them and every form control takes them.
 *
 * The object stays the same while the form lives, so that typing draws one field and not the form. A screen
 * that shows a live value takes it from `useWatch` or `Watch` of react-hook-form, given `control`.
 */
export interface FormProps<Values extends FieldValues = FieldValues> {
  readonly control: Control<Values>;
  readonly values: Values;
  /** Current errors, also of fields that the shopper hasn't touched. Hidden fields have none. */
  readonly errors: FieldMessages;
  readonly isValid: boolean;
  setFieldValue(name: FieldPath<Values>, value: unknown): void;
  setFieldTouched(name: FieldPath<Values>): void;
  /** A message from elsewhere, such as the back end's. It stays until the field changes or the form is sent. */
  setFieldError(name: FieldPath<Values> | 'root', message: string): void;
  /** Checks again when the rules have changed, but no value has. */
  validateForm(): void;
  /** Sends the form once, or shows the errors and moves to the first one. */
  handleSubmit(): Promise<void>;
  /** Starts over with these values, or with the initial ones. */
  resetForm(values?: Values): void;
}
