/*
 * Binds a form field to chips, where the field holds the whole option and not just its value. The
 * chips know only string codes, so a pressed code is looked up among the options before the form
 * and then the caller are told.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import type { Option } from '@/components/form/Option';
import { type FieldBinding, useFormField } from '@/components/form/useFormField';
import { SizeChips } from '@/components/product/SizeChips';
import { toTitleCase } from '@/utils/capitals';

interface Props<Values extends FieldValues> extends FieldBinding<Values> {
  title: string;
  options: readonly Option[];
  onChange: (option: Option) => void;
}

/** A form field for choosing an amount. */
export function FormPriceSelector<Values extends FieldValues>({
  formProps,
  name,
  title,
  options,
  onChange,
}: Props<Values>) {
  const { value, error, place } = useFormField({ formProps, name });
  const selectedOption = value as Option | undefined;
  return (
    <View ref={place} testID={`drp${toTitleCase(name)}`}>
      <SizeChips
        title={title}
        sizes={options.map((option) => ({
          code: String(option.value),
          label: option.label,
          isSoldOut: false,
        }))}
        selected={String(selectedOption?.value ?? '')}
        error={error}
        onSelect={(code) => {
          // Both sides are compared as strings because the chip codes were made with String: the
          // option with value 100 is found by "100".
          const option = options.find((one) => String(one.value) === code);
          // Without a match, neither the form nor the caller hears of the press.
          if (!option) return;
          formProps.setFieldValue(name, option);
          formProps.setFieldTouched(name);
          onChange(option);
        }}
      />
    </View>
  );
}
