import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, Text, TextInput, View } from 'react-native';
import { isUatInUse } from '@/api/configuration/loadConfiguration';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { type AccessorDescription, describeAccessors } from '@/config/describeAccessors';
import { isRecord } from '@/config/reading';
import { Device } from '@/platform/Device';
import { Drawing } from '@/platform/Drawing';
import { appRoot } from '@/root';

const MAX_LENGTH = 400;

const textOf = ({ value, error }: AccessorDescription): string =>
  error ?? JSON.stringify(value)?.slice(0, MAX_LENGTH) ?? 'nothing';

/** Current values of all accessors, for developers. */
export function ConfigurationScreen() {
  const [search, setSearch] = useState('');
  const accessors = useMemo(describeAccessors, []);
  const query = search.trim().toLowerCase();
  const matches = accessors.filter(({ name, paths }) => `${name} ${paths}`.toLowerCase().includes(query));

  const place = [
    appRoot,
    ConfigHelper.getConceptName(),
    ConfigHelper.getCountryCode(),
    ConfigHelper.getLanguage(),
    Device.os,
    isUatInUse() ? 'uat' : 'prod',
    isRecord(configuration.received) ? 'remote configuration' : 'built-in configuration',
  ];

  return (
    <View style={[styles.screen, Drawing.leftToRight]} {...{ dir: 'ltr' }}>
      <Text style={styles.place} testID="configurationPlace">
        {place.join(' · ')}
      </Text>
      <TextInput
        testID="configurationSearch"
        style={styles.search}
        value={search}
        onChangeText={setSearch}
        placeholder={`Search ${accessors.length} accessors`}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <FlatList
        data={matches}
        keyExtractor={({ name }) => name}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <View style={styles.row} testID={`accessor-${item.name}`}>
            <Text style={styles.name}>{item.name}</Text>
            {item.paths.length > 0 && <Text style={styles.paths}>{item.paths.join(', ')}</Text>}
            <Text style={item.error ? styles.error : styles.value} selectable>
              {textOf(item)}
            </Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  place: { paddingHorizontal: 16, paddingTop: 12, color: '#5b6270' },
  search: { margin: 12, padding: 12, borderWidth: 1, borderColor: '#c9ced6', borderRadius: 8 },
  row: { paddingHorizontal: 16, paddingVertical: 10, borderTopWidth: 1, borderColor: '#eceef2' },
  name: { fontWeight: '600' },
  paths: { fontSize: 12, color: '#5b6270' },
  value: { marginTop: 2 },
  error: { marginTop: 2, color: '#b3261e' },
});
