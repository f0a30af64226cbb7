/*
 * Asks for a value as text and hands it on in the chosen type. The text is parsed anew on each
 * render, and Apply stays disabled while it doesn't fit the type. The dialog only reports Apply,
 * Reset and Close; the parent decides what they mean and has to unmount it to close it.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Backdrop } from '@/components/modal/Backdrop';
import { PopUp } from '@/components/modal/PopUp';
import { createStyles } from '@/theme/createStyles';
import { Choices } from '../Choices';

const VALUE_TYPES = ['string', 'number', 'boolean', 'object'] as const;
export type ValueType = (typeof VALUE_TYPES)[number];

/**
 * Null counts as "object", as typeof has it. Types not in the list, such as undefined, fall back
 * to "string".
 */
export const typeOf = (value: unknown): ValueType =>
  VALUE_TYPES.find((type) => type === typeof value) ?? 'string';

/** The typed text as a value of that type; nothing when it doesn't fit. */
function parseAs(text: string, type: ValueType): unknown {
  // Text is taken as typed, with its spaces, and always fits.
  if (type === 'string') return text;
  // Number turns blank text into 0, so blank text is ruled out first. "12" gives 12, while "12px"
  // gives NaN and so doesn't fit.
  if (type === 'number') return text.trim() === '' || Number.isNaN(Number(text)) ? undefined : Number(text);
  try {
    const value = JSON.parse(text);
    // Valid JSON of another type is refused: "5" is no boolean. Lists and null pass as "object",
    // since typeof says so.
    return typeof value === type ? value : undefined;
  } catch {
    // Half-typed JSON is normal while the tester types, so it only counts as not fitting.
    return undefined;
  }
}

interface Props {
  initial: string;
  initialType: ValueType;
  /** Lets the type be chosen. */
  hasTypes?: boolean;
  /**
   * Never gets undefined, because that marks text that doesn't fit and disables the button. False,
   * 0 and empty text can be applied.
   */
  onApply: (value: unknown) => void;
  onReset: () => void;
  onClose: () => void;
}

export function TextInputDialog({
  initial,
  initialType,
  hasTypes = false,
  onApply,
  onReset,
  onClose,
}: Props) {
  // The initial text and type count only when the dialog mounts, so parents render it just while
  // it is open and it starts afresh each time.
  const [text, setText] = useState(initial);
  const [type, setType] = useState(initialType);
  const value = parseAs(text, type);
  return (
    <PopUp visible onClose={onClose} testID="textInputDialog">
      <View style={styles.middle}>
        <Backdrop onPress={onClose} style={styles.dimmed} />
        <View role="dialog" style={styles.card}>
          <TextInput
            autoFocus
            multiline
            value={text}
            onChangeText={setText}
            aria-label="Value"
            style={styles.input}
            testID="dialogValue"
          />
          {hasTypes && (
            <Choices options={VALUE_TYPES} value={type} onChoose={(next) => next && setType(next)} />
          )}
          <View style={styles.buttons}>
            <Button type="link" title="Close" onPress={onClose} />
            <Button type="ghost" size="small" title="Reset" onPress={onReset} />
            <Button
              size="small"
              title="Apply"
              disabled={value === undefined}
              onPress={() => onApply(value)}
            />
          </View>
        </View>
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ card, colors }) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  dimmed: { backgroundColor: colors.overlayGray },
  card: { ...card, width: '100%', maxWidth: 360, gap: 16 },
  input: {
    minHeight: 88,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lightGrayTwo,
    textAlignVertical: 'top',
  },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
}));
