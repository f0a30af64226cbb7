import { useId } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { toTitleCase } from '@/utils/capitals';
import { useTokenDesign } from '../base/useTokenDesign';
import type { FormProps } from './FormProps';
import type { Option } from './Option';
import { PickerDropdown } from './PickerDropdown';
import { type FieldBinding, useFormField } from './useFormField';
import { WithFieldError } from './WithFieldError';

interface Props<Values extends FieldValues> extends FieldBinding<Values> {
  options?: Option[];
  placeholder?: string;
  placeholderTestID?: string;
  isDisabled?: boolean;
  onChange?: (value: Option['value'], formProps: FormProps<Values>) => void;
  /** Opens a screen in place of the list; what is chosen there is written into the form. */
  onPress?: () => void;
  testID?: string;
}

/** The option picker of one field of a form. */
export function FormDropdown<Values extends FieldValues>({
  formProps,
  name,
  options,
  placeholder,
  placeholderTestID,
  isDisabled = false,
  onChange,
  onPress,
  testID = `drp${toTitleCase(name)}`,
}: Props<Values>) {
  const { value, error, place } = useFormField({ formProps, name });
  const errorId = useId();
  const isTokenDesign = useTokenDesign();

  const write = (next: Option['value']) => {
    formProps.setFieldValue(name, next);
    formProps.setFieldTouched(name);
    onChange?.(next, formProps);
  };

  return (
    <View ref={place}>
      <WithFieldError id={errorId} error={error} testId={`lbl${toTitleCase(name)}`}>
        <PickerDropdown
          data={options}
          value={(value as Option['value'] | undefined) ?? ''}
          placeholder={placeholder}
          placeholderTestID={placeholderTestID}
          onPress={onPress}
          disable={isDisabled}
          isWrong={error !== ''}
          describedBy={error ? errorId : undefined}
          iconColor={isTokenDesign ? designTokenUtils.getTextColor('subtle') : undefined}
          containerStyle={!isDisabled && [styles.face, isTokenDesign && error === '' && styles.token]}
          onDonePress={(next) => !isDisabled && write(next)}
          testID={testID}
        />
      </WithFieldError>
    </View>
  );
}

const styles = createStyles(() => ({
  face: { backgroundColor: 'transparent' },
  token: { borderColor: designTokenUtils.getBorderColor('default') },
}));
