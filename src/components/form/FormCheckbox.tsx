import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { StringUtils } from '@/utils/StringUtils';
import { Checkbox, type CheckboxProps } from './Checkbox';
import type { FormProps } from './FormProps';
import { type FieldBinding, useFormField } from './useFormField';
import { WithFieldError } from './WithFieldError';

interface Props<Values extends FieldValues>
  extends FieldBinding<Values>,
    Omit<CheckboxProps, 'selected' | 'error' | 'onPress' | 'onPressIcon'> {
  onChange?: (isChecked: boolean, formProps: FormProps<Values>) => void;
}

export function FormCheckbox<Values extends FieldValues>({
  formProps,
  name,
  onChange,
  ...look
}: Props<Values>) {
  const { value, error, setValue, place } = useFormField({ formProps, name });
  const isChecked = Boolean(value);
  const toggle = () => {
    setValue(!isChecked);
    formProps.setFieldTouched(name);
    onChange?.(!isChecked, formProps);
  };
  return (
    <View ref={place}>
      <WithFieldError error={error} testId={`err${StringUtils.toTitleCase(name)}`}>
        <Checkbox {...look} selected={isChecked} error={error !== ''} onPress={toggle} />
      </WithFieldError>
    </View>
  );
}
