import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** "BasketShipping" reads "Basket Shipping". */
const inWords = (name: string): string => name.replace(/Screen$/, '').replace(/([a-z])(?=[A-Z])/g, '$1 ');

const titleOf = (routeName: string): string => {
  const name = routeName.replace(/Screen$/, '');
  const key = `screenTitle:${name[0].toLowerCase()}${name.slice(1)}`;
  return I18nService.instance.exists(key) ? I18nService.tComputed(key) : inWords(routeName);
};

/** Stands where a screen is still to be built. */
export function PlaceholderScreen() {
  const { routeName, goBack } = useAppNavigation();
  const isFirst = useNavigation().getState()?.index === 0;
  return (
    <View style={styles.page}>
      <NavToolbar title={titleOf(routeName)} displayBackArrow={!isFirst} onBackPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
