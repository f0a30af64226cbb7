import { Text, View } from 'react-native';
import type { AdUnitProps } from './AdUnitProps';

/** The place of an advertisement. A browser shows where it is. */
export const AdUnit = ({ unitId, width, height, label }: AdUnitProps) => (
  <View
    style={{
      width,
      height,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: '#9AA0AB',
      borderRadius: 8,
    }}
    testID={`ad-${unitId}`}
  >
    <Text style={{ color: '#5C6470' }}>{label}</Text>
  </View>
);
