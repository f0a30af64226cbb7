import { Pressable, StyleSheet, Text, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation } from './useAppNavigation';

/** "BasketShipping" reads "Basket Shipping". */
const inWords = (name: string): string => name.replace(/Screen$/, '').replace(/([a-z])(?=[A-Z])/g, '$1 ');

/** Stands where a screen is still to be built. */
export function PlaceholderScreen() {
  const navigation = useAppNavigation();
  const name = navigation.routeName.replace(/Screen$/, '');
  const title = `screenTitle:${name[0].toLowerCase()}${name.slice(1)}`;
  return (
    <View style={styles.page}>
      <Pressable accessibilityRole="button" testID="back" onPress={navigation.goBack} style={styles.back}>
        <Text>{I18nService.isRTL ? '→' : '←'}</Text>
      </Pressable>
      <Text accessibilityRole="header" style={styles.title}>
        {I18nService.instance.exists(title) ? I18nService.tComputed(title) : inWords(navigation.routeName)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, backgroundColor: 'white' },
  back: { paddingVertical: 8, alignSelf: 'flex-start' },
  title: { fontSize: 24, fontWeight: '700' },
});
