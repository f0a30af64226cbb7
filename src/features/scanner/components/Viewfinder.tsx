import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';

/** The frame for the barcode. */
export const Viewfinder = () => (
  <View style={styles.space} pointerEvents="none">
    <View style={styles.frame}>
      <View style={styles.laser} />
    </View>
  </View>
);

const styles = createStyles(() => ({
  space: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 120,
  },
  frame: {
    width: '78%',
    aspectRatio: 1.6,
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 16,
    borderColor: '#FFFFFF',
  },
  laser: { height: 2, marginHorizontal: 12, backgroundColor: '#E5332A' },
}));
