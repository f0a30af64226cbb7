/*
 * Editors for single values: a switch for booleans, a field with a dialog for texts and numbers,
 * and a plain line for values without an editor. They show the value they are given and report a
 * new one with its full path, so the display changes only once the parent passes the new value
 * down. Only the field has state, namely whether its dialog is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ToggleSwitch } from '@/components/form/ToggleSwitch';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { referenceConfiguration } from '../developerOptions';
import { valueAt } from './atPath';
import type { EditorProps } from './EditorProps';
import { TextInputDialog, typeOf } from './TextInputDialog';

/**
 * The visible name is the last part of the path, but the accessible label is the whole path, which
 * tells settings of the same name apart.
 */
export const SwitchEditor = ({ path, value, onChange }: EditorProps<boolean>) => (
  <View style={styles.row}>
    <Text style={styles.name}>{path.at(-1)}</Text>
    <ToggleSwitch aria-label={path.join('.')} value={value} onToggle={(isOn) => onChange(path, isOn)} />
  </View>
);

/** A field for a text or number. Recordings for product analytics leave it out. */
export function ValueField({ path, value, onChange }: EditorProps<string | number>) {
  // The dialog is mounted only while this is true, so it opens with the current value each time.
  const [isOpen, setOpen] = useState(false);
  const apply = (next: unknown) => {
    // Reset passes the loaded value through here as well. It is undefined when the path doesn't
    // exist in the loaded configuration, as for an added list item, and then the value stays and
    // the dialog just closes.
    if (next !== undefined) onChange(path, next);
    setOpen(false);
  };
  // The dialog gets no choice of type here, so a number remains a number: "abc" can't be applied
  // to 5.
  return (
    <>
      <Touchable aria-label={path.join('.')} onPress={() => setOpen(true)} style={styles.field}>
        <View accessibilityLabel="ph-no-capture">
          <Text numberOfLines={3}>{String(value)}</Text>
        </View>
      </Touchable>
      {isOpen && (
        <TextInputDialog
          initial={String(value)}
          initialType={typeOf(value)}
          onApply={apply}
          onReset={() => apply(valueAt(referenceConfiguration(), path))}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

/**
 * Adds the name above the field. List items use ValueField directly and go without it.
 */
export const TextEditor = (props: EditorProps<string | number>) => (
  <View style={styles.column}>
    <Text>{props.path.at(-1)}</Text>
    <ValueField {...props} />
  </View>
);

/** Shows a setting without a value, whose type is unknown. */
export const FallbackEditor = ({ path, value }: EditorProps) => (
  <View style={styles.row}>
    <Text style={styles.name}>{path.at(-1)}</Text>
    <Text isQuiet>{String(value)}</Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  column: { gap: 4, marginVertical: 8 },
  name: { flex: 1 },
  field: { flexGrow: 1, padding: 10, borderWidth: 1, borderRadius: 8, borderColor: colors.lightGray },
}));
