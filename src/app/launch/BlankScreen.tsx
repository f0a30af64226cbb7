/*
 * Centres a fixed text with React Native's own `Text`, without theme or translation.
 */
import { Text, View } from 'react-native';

export const BlankScreen = () => (
  <View style={{ flex: 1, marginTop: 20, alignItems: 'center', justifyContent: 'center' }}>
    <Text>blank screen</Text>
  </View>
);
