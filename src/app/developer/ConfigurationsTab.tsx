/*
 * Shows the loaded configuration, overlaid with the tester's changed sections, as a searchable
 * list of editors. An edit comes back from an editor as a path and a value, and leaves through
 * onChange as a new set of changed sections. The tab keeps only the search text itself; the
 * sections belong to the parent, so nothing is stored or applied here.
 */
import { useMemo, useState } from 'react';
import { TextInput, View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { Configuration } from '@/config/configuration';
import { FlatList } from '@/platform/FlatList';
import { createStyles } from '@/theme/createStyles';
import { referenceConfiguration } from './developerOptions';
import { withValueAt } from './editor/atPath';
import { ConfigNode } from './editor/ConfigNode';
import { searchConfiguration } from './editor/searchConfiguration';

interface Props {
  sections: Configuration;
  onChange: (sections: Configuration) => void;
}

/** All settings of the configuration, to be changed. */
export function ConfigurationsTab({ sections, onChange }: Props) {
  const [text, setText] = useState('');
  // The merge is shallow: a changed section replaces the loaded one of the same key completely.
  // That holds together because change always hands on whole sections.
  const settings = useMemo(() => ({ ...referenceConfiguration(), ...sections }), [sections]);
  // Only top-level keys are listed. A match deeper down keeps its top-level parent, so "deep"
  // lists a for { a: { b: { Deep: 1 } } }.
  const matchingKeys = useMemo(
    () => Object.keys(searchConfiguration(settings, text.trim())).sort(),
    [settings, text],
  );
  const change = (path: string[], value: unknown) => {
    const [key] = path;
    // Takes just the edited top-level section from the copy, so untouched ones don't count as
    // changed. For the path color, color and the value "blue", sections gains color: { color:
    // "blue" }.
    onChange({ ...sections, [key]: withValueAt(settings, path, value)[key] });
  };

  return (
    <View style={styles.tab}>
      {Object.keys(sections).length > 0 && (
        <Button type="link" title="Reset all settings" onPress={() => onChange({})} />
      )}
      <TextInput
        value={text}
        onChangeText={setText}
        placeholder="Search settings"
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.search}
        testID="settingsSearch"
      />
      <FlatList
        data={matchingKeys}
        extraData={settings}
        keyExtractor={(key) => key}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <ConfigNode name={item} parent={settings} onChange={change} />}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  tab: { flex: 1, paddingTop: 8 },
  search: { margin: 16, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.lightGrayTwo },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
}));
