import { View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { ConfigurationScreen } from '../ConfigurationScreen';

/** Shows the configuration. Only the Broadleaf root has developer options. */
export function DeveloperScreen() {
  const navigation = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title="Configuration" displayBackArrow onBackPress={navigation.goBack} />
      <ConfigurationScreen />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
