import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NetworkSelector } from '@/api/networkState';
import { LanguageUtils } from '@/i18n/LanguageUtils';
import { LocalStorage } from '@/storage/LocalStorage';
import { appRoot } from './root';
import type { RootState } from './store/createStore';

const NOTE = 'note';

/** Shows that the root runs, until the launch screen takes its place. */
export function FirstScreen() {
  const { t } = useTranslation();
  const slices = useSelector((state: RootState) => Object.keys(state).join(', '));
  const isOnline = useSelector(NetworkSelector.getIsHaveInternetConnected);
  const [note, setNote] = useState('');

  useEffect(() => {
    LocalStorage.get<string>(NOTE).then((stored) => setNote(stored ?? ''));
  }, []);

  const keep = (value: string) => {
    setNote(value);
    LocalStorage.set(NOTE, value);
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text style={styles.title}>{appRoot}</Text>
      <Text testID="network">{t(isOnline ? 'common:online' : 'common:offline')}</Text>
      <Text testID="slices">{slices}</Text>
      <TextInput testID="note" value={note} onChangeText={keep} style={styles.note} />
      <View style={styles.row}>
        <Pressable testID="language" onPress={() => LanguageUtils.changeLanguage()} style={styles.button}>
          <Text style={styles.buttonText}>{t('common:otherLanguage')}</Text>
        </Pressable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24, gap: 16 },
  title: { fontSize: 28, fontWeight: '700' },
  note: { borderWidth: 1, borderColor: '#ccc', borderRadius: 8, padding: 12 },
  row: { flexDirection: 'row' },
  button: { backgroundColor: '#1f2430', borderRadius: 8, paddingVertical: 12, paddingHorizontal: 20 },
  buttonText: { color: '#fff', fontWeight: '600' },
});
