import { Text, View } from 'react-native';

/** A page that nothing stands on. */
export const BlankScreen = () => (
  <View style={{ flex: 1, marginTop: 20, alignItems: 'center', justifyContent: 'center' }}>
    <Text>blank screen</Text>
  </View>
);
