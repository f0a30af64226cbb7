import { View } from 'react-native';
import { ConfigurationScreen } from '@/app/developer/ConfigurationScreen';

/** The values of all accessors with the built-in configuration, in either root. */
export default () => (
  <View style={{ height: '92vh' as never }}>
    <ConfigurationScreen />
  </View>
);
