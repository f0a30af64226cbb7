import { useEffect, useRef } from 'react';
import { type NativeSyntheticEvent, type TextInputKeyPressEventData, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { westernDigits } from '@/utils/digits';
import { FormField } from '../FormField';
import type { FormProps } from '../FormProps';
import { FormTextInput, type FormTextInputHandle } from '../FormTextInput';
import { BOXES, type CodeValues, DIGITS, enterCode } from './codeInBoxes';

interface Props {
  formProps: FormProps<CodeValues>;
  length?: number;
  isWrong: boolean;
  onEdit: () => void;
  /** Gets the content of all boxes, and the index of the one typed into last. */
  onEntered?: (values: CodeValues, last: number) => void;
  isDisabled?: boolean;
}

/** A box for each digit of a code, from left to right in every language. */
export function CodeBoxes({ formProps, length = DIGITS, isWrong, onEdit, onEntered, isDisabled }: Props) {
  const { t } = useTranslation();
  const boxes = BOXES.slice(0, length);
  const fields = useRef<(FormTextInputHandle | null)[]>([]);
  const focusField = (index: number) => fields.current[index]?.focus();

  useEffect(() => {
    if (!isWrong) return;
    const empty = BOXES.findIndex((name) => formProps.values[name] === '');
    fields.current[Math.max(0, empty)]?.focus();
  }, [isWrong, formProps]);

  const handleChangeText = (index: number, text: string) => {
    onEdit();
    const [values, next] = enterCode(formProps.values, index, text, length);
    for (const name of BOXES) {
      if (values[name] !== formProps.values[name]) formProps.setFieldValue(name, values[name]);
    }
    if (next !== index) focusField(next);
    onEntered?.(values, Math.max(index, next));
  };
  const handleKeyPressTextInput = (
    index: number,
    event: NativeSyntheticEvent<TextInputKeyPressEventData>,
  ) => {
    const { key } = event.nativeEvent;
    const digit = formProps.values[BOXES[index]];
    // Typing the digit that a box already has causes no change event, but still counts as input.
    if (digit !== '' && westernDigits(key) === digit) {
      event.preventDefault();
      handleChangeText(index, key);
      return;
    }
    // Backspace in an empty box removes the digit before it.
    if (key !== 'Backspace' || index === 0 || digit !== '') return;
    formProps.setFieldValue(BOXES[index - 1], '');
    focusField(index - 1);
  };

  return (
    <View style={[styles.row, Drawing.leftToRight]} {...{ dir: 'ltr' }}>
      {boxes.map((name, index) => (
        <FormField key={name} hideLabel containerStyle={styles.box}>
          <FormTextInput
            ref={(field) => {
              fields.current[index] = field;
            }}
            formProps={formProps}
            name={name}
            inputType="number"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            autoFocus={index === 0}
            selectTextOnFocus
            hideError
            isDisabled={isDisabled}
            isTouched={isWrong}
            hideFloatingLabel
            label={t('myAccount:codeDigit', { position: index + 1 })}
            placeholder="•"
            format={(text) => enterCode(formProps.values, index, text, length)[0][name]}
            onChangeText={(text) => handleChangeText(index, text)}
            onKeyPress={(event) => handleKeyPressTextInput(index, event)}
            style={styles.digit}
            testID={`txtCode${index + 1}`}
          />
        </FormField>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 20 },
  box: { width: 52, flexShrink: 1, marginBottom: 0 },
  digit: { textAlign: 'center', paddingHorizontal: 0, fontSize: 20 },
}));
