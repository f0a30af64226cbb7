import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { toTitleCase } from '@/utils/capitals';
import { Checkbox } from './Checkbox';
import { type FieldBinding, useFormField } from './useFormField';
import { WithFieldError } from './WithFieldError';

interface Props<Values extends FieldValues> extends FieldBinding<Values> {
  label: string;
  testID?: string;
}

export function FormCheckbox<Values extends FieldValues>({ formProps, name, label, testID }: Props<Values>) {
  const { value, error, setValue, place } = useFormField({ formProps, name });
  const isChecked = Boolean(value);
  const toggle = () => {
    setValue(!isChecked);
    formProps.setFieldTouched(name);
  };
  return (
    <View ref={place}>
      <WithFieldError error={error} testId={`err${toTitleCase(name)}`}>
        <Checkbox label={label} selected={isChecked} error={error !== ''} onPress={toggle} testID={testID} />
      </WithFieldError>
    </View>
  );
}
