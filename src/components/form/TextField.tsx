import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { splitStyle } from '../base/splitStyle';
import { useTokenDesign } from '../base/useTokenDesign';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Text } from '../text/Text';
import { LARGEST, MAX_SCALE_IN_FRAME, roomFor } from '../text/textDesign';
import { FieldEnd, type FieldEndProps } from './FieldEnd';
import { FieldFrameContext } from './FieldFrame';
import { FloatingLabel } from './FloatingLabel';
import { boxDesign, emptyDirection, inkDesign, noRing, typedText } from './fieldStyles';
import { inputKinds, type WritingRules, writeInput } from './inputKinds';
import { keepCaret } from './keepCaret';

export interface TextFieldProps
  extends Omit<TextInputProps, 'value' | 'editable' | 'style' | 'ref'>,
    Omit<FieldEndProps, 'isReadable' | 'onRevealPress'>,
    WritingRules {
  value?: string;
  /** Called with the field's new value. `onChangeText` gets the typed or pasted text before any limit. */
  onValueChange?: (value: string) => void;
  input?: (node: TextInput | null) => void;
  /** Not needed in a `FormField`, which has one. */
  label?: string;
  hideFloatingLabel?: boolean;
  isDisabled?: boolean;
  isWrong?: boolean;
  /** Id of the text with the error. */
  describedBy?: string;
  style?: StyleProp<TextStyle>;
}

function TextFieldView({
  value = '',
  onValueChange,
  onChangeText,
  onFocus,
  onBlur,
  onSubmitEditing,
  input,
  inputType = 'default',
  inputPrefixText,
  disallowedCharacters,
  format,
  maxLength,
  secureTextEntry = false,
  label,
  placeholder,
  hideFloatingLabel = false,
  isDisabled = false,
  isWrong = false,
  describedBy,
  multiline,
  textAlign,
  style,
  rightButtonTitle,
  onRightButtonPress,
  onTooltipPress,
  ...settings
}: TextFieldProps) {
  const frame = useContext(FieldFrameContext);
  const name = label ?? frame?.label;
  const node = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const [isReadable, setReadable] = useState(false);
  const isTokenDesign = useTokenDesign();

  const attach = useCallback(
    (current: TextInput | null) => {
      node.current = current;
      input?.(current);
    },
    [input],
  );
  useEffect(() => {
    if (frame) frame.focus.current = () => node.current?.focus();
  }, [frame]);

  const kind = inputKinds[inputType];
  const isPassword = inputType === 'password';
  const isLtr = Boolean(kind.isLtr && value);
  const floating = hideFloatingLabel || frame?.isLabelled ? undefined : name;
  const isBegun = isFocused || value !== '' || Boolean(inputPrefixText);
  // Large letters have room enough only above the text, where the label is smaller.
  const isUp = isBegun || roomFor(1) > MAX_SCALE_IN_FRAME;
  const state = { isTokenDesign, isDisabled, isWrong, isActive: isFocused };
  const styleParts = splitStyle(style);

  const onType = (typed: string) => {
    const rules = { inputType, inputPrefixText, disallowedCharacters, format, maxLength };
    const written = writeInput(typed, rules);
    keepCaret(node.current, typed, written, Boolean(format) || inputType === 'grouped-number');
    onChangeText?.(typed);
    onValueChange?.(written);
  };

  return (
    <View style={[boxDesign(state), styleParts.place, styleParts.frame]}>
      <View style={styles.content}>
        {floating && <FloatingLabel text={floating} isUp={isUp} />}
        {/* The dialling code precedes the number in Arabic too. */}
        <View
          {...(inputPrefixText && { dir: 'ltr' })}
          style={[styles.line, inputPrefixText && Drawing.leftToRight]}
        >
          {inputPrefixText && (
            <View style={[styles.prefix, floating && styles.prefixUnderLabel]}>
              <Text style={[inkDesign(state), styles.prefixText]}>{inputPrefixText}</Text>
            </View>
          )}
          <TextInput
            aria-label={name ?? placeholder}
            {...{ 'aria-invalid': isWrong, 'aria-describedby': describedBy }}
            maxFontSizeMultiplier={LARGEST}
            underlineColorAndroid="transparent"
            returnKeyType={onSubmitEditing ? 'next' : 'done'}
            // An iPhone adds a button for the same to keyboards of digits, by itself in English.
            inputAccessoryViewButtonLabel={I18nService.t(onSubmitEditing ? 'onBoarding:next' : 'common:done')}
            submitBehavior={onSubmitEditing && !multiline ? 'submit' : undefined}
            {...kind.settings}
            {...settings}
            ref={attach}
            value={value}
            onChangeText={onType}
            onSubmitEditing={onSubmitEditing}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            editable={!isDisabled}
            maxLength={kind.write || format ? undefined : maxLength}
            multiline={multiline}
            secureTextEntry={isPassword ? !isReadable : secureTextEntry}
            placeholder={floating && !isBegun ? undefined : placeholder}
            placeholderTextColor={theme.colors.coolGray}
            {...(!inputPrefixText && emptyDirection(value))}
            style={[
              inkDesign(state),
              styles.input,
              noRing,
              multiline && styles.multiline,
              floating && (multiline ? styles.linesUnderLabel : styles.underLabel),
              isLtr && styles.leftToRightText,
              inputPrefixText ? styles.afterPrefix : null,
              styleParts.text,
              textAlign && { textAlign },
            ]}
          />
        </View>
      </View>
      <FieldEnd
        isReadable={isReadable}
        onRevealPress={isPassword ? () => setReadable(!isReadable) : undefined}
        rightButtonTitle={rightButtonTitle}
        onRightButtonPress={onRightButtonPress}
        onTooltipPress={onTooltipPress}
      />
    </View>
  );
}

/** A text field with its label, outside forms too. */
export const TextField = withLatestHandlers(TextFieldView);

const styles = createStyles(({ colors }) => ({
  // The buttons at the end never cover the label.
  content: { flex: 1, alignSelf: 'stretch' },
  line: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  prefix: { minHeight: 24, justifyContent: 'center', borderEndWidth: 1, borderColor: colors.lightGray },
  prefixUnderLabel: { marginTop: roomFor(16), minHeight: 20 },
  prefixText: { paddingEnd: 10, writingDirection: 'ltr' },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingVertical: 0,
    ...typedText(),
  },
  underLabel: { paddingTop: roomFor(16) },
  linesUnderLabel: { paddingTop: roomFor(22) },
  multiline: { minHeight: 96, paddingTop: 12, paddingBottom: 12, textAlignVertical: 'top' },
  // Android reads groups of digits in the layout's direction.
  leftToRightText: { writingDirection: 'ltr', ...Drawing.leftToRight },
  afterPrefix: { paddingStart: 10, textAlign: 'left' },
}));
