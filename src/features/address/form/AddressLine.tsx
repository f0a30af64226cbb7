import { useState } from 'react';
import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormField } from '@/components/form/FormField';
import type { FormProps } from '@/components/form/FormProps';
import { FormTextInput } from '@/components/form/FormTextInput';
import { westernDigits } from '@/utils/digits';
import type { AddressValues } from './AddressValues';
import type { AddressField } from './addressFields';
import { FieldHelp } from './FieldHelp';
import type { FieldOrder } from './useFieldOrder';

interface Props {
  field: AddressField;
  form: FormProps<AddressValues>;
  orderProps: FieldOrder;
  isDisabled?: boolean;
}

/** Turns a typed code into capitals and Latin digits, without spaces. */
const normaliseCode = (text: string): string => westernDigits(text).replace(/\s/g, '').toUpperCase();

export function AddressLine({ field, form, orderProps, isDisabled }: Props) {
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { name, label, labelTestID, isOptional, helpText, hasToolTip, rule: _, ...input } = field;
  return (
    <FormField
      label={label}
      isOptional={isOptional}
      helpText={helpText}
      helpTextPosition="bottom"
      showLabelForAndroid={isOptional}
      onTooltipPress={hasToolTip ? () => setHelpOpen(true) : undefined}
      testID={labelTestID}
    >
      <FormTextInput
        {...orderProps(name)}
        {...input}
        formProps={form}
        name={name}
        isDisabled={isDisabled}
        disallowedCharacters={DisallowedInputCharacters.addressRegex}
        format={input.autoCapitalize && normaliseCode}
        testID={`txt${name[0].toUpperCase()}${name.slice(1)}`}
      />
      {hasToolTip && <FieldHelp about={name} isOpen={isHelpOpen} onClose={() => setHelpOpen(false)} />}
    </FormField>
  );
}
