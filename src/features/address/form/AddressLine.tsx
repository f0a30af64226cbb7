import { useState } from 'react';
import { DisallowedInputCharacters } from '@/components/form/DisallowedInputCharacters';
import { FormField } from '@/components/form/FormField';
import type { FormProps } from '@/components/form/FormProps';
import { FormTextInput } from '@/components/form/FormTextInput';
import type { AddressValues } from './AddressValues';
import type { AddressField } from './addressFields';
import { FieldHelp } from './FieldHelp';
import type { FieldOrder } from './useFieldOrder';

interface Props {
  field: AddressField;
  form: FormProps<AddressValues>;
  inTurn: FieldOrder;
  isDisabled?: boolean;
}

/** The input for one line of an address. */
export function AddressLine({ field, form, inTurn, isDisabled }: Props) {
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { name, label, labelTestID, isOptional, helpText, hasToolTip, rule: _, ...input } = field;
  return (
    <FormField
      label={label}
      isOptional={isOptional}
      helpText={helpText}
      helpTextPosition="bottom"
      showLabelForAndroid={isOptional}
      showToolTip={hasToolTip}
      onTooltipPress={() => setHelpOpen(true)}
      testID={labelTestID}
    >
      <FormTextInput
        {...inTurn(name)}
        {...input}
        formProps={form}
        name={name}
        label={label}
        isDisabled={isDisabled}
        disallowedCharacters={DisallowedInputCharacters.addressRegex}
        format={input.autoCapitalize && ((text) => text.toUpperCase())}
        testID={`txt${name[0].toUpperCase()}${name.slice(1)}`}
      />
      {hasToolTip && <FieldHelp about={name} isOpen={isHelpOpen} onClose={() => setHelpOpen(false)} />}
    </FormField>
  );
}
