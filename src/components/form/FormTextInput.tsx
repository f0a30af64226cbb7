import { type ReactNode, type Ref, useCallback, useId, useImperativeHandle, useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { toTitleCase } from '@/utils/capitals';
import { TextField, type TextFieldProps } from './TextField';
import { type FieldBinding, useFormField } from './useFormField';
import { WithFieldError } from './WithFieldError';

export interface FormTextInputHandle {
  focus(): void;
}

type Own = 'value' | 'input' | 'isWrong' | 'describedBy';

export interface FormTextInputProps<Values extends FieldValues>
  extends FieldBinding<Values>,
    Omit<TextFieldProps, Own> {
  ref?: Ref<FormTextInputHandle>;
  hideError?: boolean;
  /** Shows errors before the shopper has left the field. */
  isTouched?: boolean;
  /** Content beside the field. */
  children?: ReactNode;
}

/** A text field of a form, with its label, keyboard and error. */
export function FormTextInput<Values extends FieldValues>({
  formProps,
  name,
  ref,
  hideError,
  isTouched = false,
  children,
  onValueChange,
  onBlur,
  ...fieldProps
}: FormTextInputProps<Values>) {
  const { value, message, setValue, ...field } = useFormField({ formProps, name });
  const error = isTouched || field.isTouched ? message : '';
  const errorId = useId();
  const input = useRef<TextInput>(null);
  const { input: bind } = field;
  const attach = useCallback(
    (node: TextInput | null) => {
      input.current = node;
      bind(node);
    },
    [bind],
  );

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
  }));

  return (
    <View>
      <WithFieldError id={errorId} error={error} hideError={hideError} testId={`err${toTitleCase(name)}`}>
        <View style={styles.row}>
          <View style={styles.field}>
            <TextField
              {...fieldProps}
              // Hides the placeholder when the error repeats it.
              placeholder={error === fieldProps.placeholder ? undefined : fieldProps.placeholder}
              input={attach}
              value={value === undefined || value === null ? '' : String(value)}
              isWrong={error !== ''}
              describedBy={error ? errorId : undefined}
              onValueChange={(text) => {
                setValue(text);
                onValueChange?.(text);
              }}
              onBlur={(event) => {
                field.onBlur();
                onBlur?.(event);
              }}
            />
          </View>
          {children}
        </View>
      </WithFieldError>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
});
