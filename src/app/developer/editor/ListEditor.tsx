/*
 * Shows a list as an accordion whose items can be edited, removed, added or reset together. Edits
 * within an item go to onChange with the item's own path, while adding, removing and resetting
 * send a whole new list under the list's path. The given list is never changed in place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Accordion } from '@/components/list/Accordion';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { createStyles } from '@/theme/createStyles';
import { referenceConfiguration } from '../developerOptions';
import { valueAt } from './atPath';
import { ConfigNode } from './ConfigNode';
import type { EditorProps } from './EditorProps';
import { TextInputDialog, typeOf } from './TextInputDialog';
import { ValueField } from './ValueEditors';

const REMOVAL = 'This will remove this item from the config array. Do you want to continue?';

/**
 * Plain items need no label and go straight to a ValueField; others get a ConfigNode, which shows
 * the index as their name.
 */
const isPlain = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

export function ListEditor({ path, value: list, onChange }: EditorProps<unknown[]>) {
  const [isAdding, setAdding] = useState(false);
  const applyList = (nextList: unknown) => {
    // Resetting looks up the list in the loaded configuration. Where there is none, the result is
    // undefined, and the dialog closes without a change.
    if (Array.isArray(nextList)) onChange(path, nextList);
    setAdding(false);
  };
  const remove = (index: number) =>
    AlertHelper.showAlert(
      'Remove Confirmation',
      REMOVAL,
      {
        text: 'OK',
        // Runs only after the tester confirms. Removing index 1 from a, b leaves a, and items
        // after a removed one move up by one place.
        onPress: () =>
          onChange(
            path,
            list.filter((_, at) => at !== index),
          ),
      },
      { text: 'Cancel' },
    );

  // A new item goes to the front, and the dialog suggests the type of the first item. An empty
  // list has none, so typeOf falls back to "string".
  const content = (
    <>
      <Button type="ghost" size="small" title="Add or reset list items" onPress={() => setAdding(true)} />
      {list.map((item, index) => {
        // Paths consist of strings, so the index is turned into one. It also serves as the React
        // key, which therefore names the place and not the item.
        const place = String(index);
        return (
          <View key={place} style={styles.row}>
            <View style={styles.item}>
              {isPlain(item) ? (
                <ValueField path={[...path, place]} value={item} onChange={onChange} />
              ) : (
                <ConfigNode name={place} parent={list} parentPath={path} onChange={onChange} />
              )}
            </View>
            <Button icon="cancel" aria-label={`Remove ${place}`} type="link" onPress={() => remove(index)} />
          </View>
        );
      })}
      {isAdding && (
        <TextInputDialog
          initial=""
          initialType={typeOf(list[0])}
          hasTypes
          onApply={(item) => applyList([item, ...list])}
          onReset={() => applyList(valueAt(referenceConfiguration(), path))}
          onClose={() => setAdding(false)}
        />
      )}
    </>
  );
  return <Accordion sections={[{ title: path.at(-1) ?? '', content }]} />;
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  item: { flex: 1 },
}));
