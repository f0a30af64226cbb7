import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { useTokenLook } from '../base/useTokenLook';

/** Replaces a picture that is loading or missing. */
export function ScaledImagePlaceholder({ groundColor = theme.colors.snow }: { groundColor?: string }) {
  const isTokenLook = useTokenLook();
  return (
    <View style={[styles.whole, { backgroundColor: groundColor }]}>
      <Picture
        source={isTokenLook ? Images.placeHolderImageVisualRevampEN : Images.placeHolderImage}
        priority="high"
        resizeMode="contain"
        style={styles.sign}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  sign: { width: '60%', height: '60%' },
});
