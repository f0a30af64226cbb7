import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { useTokenLook } from '../base/useTokenLook';
import { FILLED, WHOLE } from './scaledImageRules';

interface Props {
  /** The product's picture from the previous page. */
  initialPLPImage?: string;
  isSquare?: boolean;
  isVisualNavigationEnabled?: boolean;
  isTokenizedRedesignEnabled?: boolean;
  groundColor?: string;
  width?: DimensionValue;
  height?: DimensionValue;
}

function visualPlaceholder(isTokenLook: boolean) {
  if (isTokenLook) return Images.placeHolderImageVisualRevampEN;
  return I18nService.select({ ltr: Images.placeHolderImageVisualEN, rtl: Images.placeHolderImageVisualAR });
}

/** Replaces a picture that is loading or missing. */
export function ScaledImagePlaceholder({
  initialPLPImage,
  isSquare = false,
  isVisualNavigationEnabled = false,
  isTokenizedRedesignEnabled,
  groundColor = theme.colors.snow,
  ...size
}: Props) {
  const isTokenLook = useTokenLook(isTokenizedRedesignEnabled);
  if (initialPLPImage) {
    const isFilled = isSquare || ConfigHelper.isFlexiblePLPLayout();
    return (
      <Picture
        source={initialPLPImage}
        priority="high"
        resizeMode={isFilled ? FILLED : WHOLE}
        style={styles.whole}
      />
    );
  }
  const source =
    isVisualNavigationEnabled || isTokenLook ? visualPlaceholder(isTokenLook) : Images.placeHolderImage;
  return (
    <View style={[styles.whole, styles.middle, { backgroundColor: groundColor }, size]}>
      <Picture source={source} priority="high" resizeMode={WHOLE} style={styles.sign} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  sign: { width: '60%', height: '60%' },
});
