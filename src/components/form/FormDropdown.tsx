import { useEffect, useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { StringUtils } from '@/utils/StringUtils';
import { useTokenLook } from '../base/useTokenLook';
import type { FormProps } from './FormProps';
import type { Option } from './Option';
import { PickerDropdown, type PickerDropdownProps } from './PickerDropdown';
import { type FieldBinding, useFormField } from './useFormField';
import { WithFieldError } from './WithFieldError';

type Passed =
  | 'placeholder'
  | 'placeholderStyle'
  | 'onPress'
  | 'dropDownViewType'
  | 'leftAlignedButtonTitle'
  | 'isPaddingiOSPopUp'
  | 'androidPlaceHolderStyle'
  | 'isAddress'
  | 'isTokenizedUIRevampEnabled';

interface Props<Values extends FieldValues> extends FieldBinding<Values>, Pick<PickerDropdownProps, Passed> {
  options?: Option[];
  isDisabled?: boolean;
  /** Gets the chosen value, or the whole option when that came from outside. */
  onChange?: (choice: Option['value'] | Option, formProps: FormProps<Values>) => void;
  /** An option chosen on a screen of its own. Each new one is written into the form. */
  selectedVal?: Option;
  iOSDropDownPropStyle?: StyleProp<TextStyle>;
  setIconColor?: string;
  testID?: string;
}

function iconColour(own: string | undefined, isTokenLook: boolean): string {
  if (isTokenLook) return designTokenUtils.getTextColor('subtle');
  return (isHybris && own) || theme.colors.aquaTwo;
}

/** The option picker of one field of a form. */
export function FormDropdown<Values extends FieldValues>({
  formProps,
  name,
  options = [],
  isDisabled = false,
  onChange,
  selectedVal,
  iOSDropDownPropStyle,
  setIconColor,
  testID = `drp${StringUtils.toTitleCase(name)}`,
  ...picker
}: Props<Values>) {
  const { value, error, place } = useFormField({ formProps, name });
  const isTokenLook = useTokenLook(picker.isTokenizedUIRevampEnabled);

  const write = (next: Option['value'], choice: Option['value'] | Option) => {
    formProps.setFieldValue(name, next);
    formProps.setFieldTouched(name);
    onChange?.(choice, formProps);
  };

  const known = useRef(selectedVal);
  useEffect(() => {
    const before = known.current;
    known.current = selectedVal;
    if (!selectedVal?.value || selectedVal === before) return;
    // Some callers pass an equal option as a new object each time.
    if (selectedVal.value === before?.value && selectedVal.value === value) return;
    write(selectedVal.value, selectedVal);
  });

  const { form } = theme;
  const disabled = isDisabled && (form.inputDisabled as ViewStyle);
  const wrong = error !== '' && form.fieldError;
  // Texts of all fields begin on one line.
  const aligned = { paddingStart: form.input.paddingHorizontal };
  return (
    <View ref={place}>
      <WithFieldError error={error} testId={`lbl${StringUtils.toTitleCase(name)}`}>
        <PickerDropdown
          {...picker}
          data={options}
          value={(value as Option['value'] | undefined) ?? ''}
          addressValue={selectedVal}
          disable={isDisabled}
          isWrong={error !== ''}
          iconSize={16}
          iconColor={iconColour(setIconColor, isTokenLook)}
          containerStyle={[
            isTokenLook ? form.dropdownContainerRevamp : form.dropdownContainer,
            aligned,
            disabled,
            wrong,
          ]}
          iosDropdownStyle={[
            isTokenLook ? form.iosDropdownRevamp : form.iosDropdown,
            disabled,
            iOSDropDownPropStyle,
            wrong,
          ]}
          androidDropdownStyle={form.androidDropdown}
          onDonePress={(next) => !isDisabled && write(next, next)}
          testID={testID}
        />
      </WithFieldError>
    </View>
  );
}
