import { Pressable, StyleSheet, Text, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';

/** Shown when the app could not be drawn. Uses nothing that may be broken: no store, theme or navigation. */
export const StartAgain = () => (
  <View style={styles.page}>
    <Text role="alert" style={styles.text}>
      {I18nService.t('common:genericError')}
    </Text>
    <Pressable role="button" onPress={AppProcess.restart} style={styles.button} testID="btnStartAgain">
      <Text style={styles.title}>{I18nService.t('common:startAgain')}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '#fff' },
  text: { fontSize: 18, lineHeight: 26, textAlign: 'center', color: '#333' },
  button: {
    marginTop: 24,
    paddingHorizontal: 40,
    paddingVertical: 14,
    borderRadius: 4,
    backgroundColor: '#222',
  },
  title: { fontSize: 16, fontWeight: '600', color: '#fff' },
});
