/*
 * Covers its parent with a plain ground and centres a sign on it, 60 percent as wide and high as
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { useTokenDesign } from '../base/useTokenDesign';

interface Props {
  groundColor?: string;
  /** Shows the shop's name in the shopper's language, not its sign. */
  isBanner?: boolean;
}

/** Replaces a picture that is loading or missing. */
export function ScaledImagePlaceholder({ groundColor = theme.colors.snow, isBanner = false }: Props) {
  const isTokenDesign = useTokenDesign();
  // The const assertion keeps the type to the two possible names; as a plain string it could not
  // safely index Images.
  const name = `placeHolderImageVisual${I18nService.isRTL ? 'AR' : 'EN'}` as const;
  // The token design shows the name everywhere, even where isBanner is false.
  return (
    <View style={[styles.whole, { backgroundColor: groundColor }]}>
      <Picture
        source={isBanner || isTokenDesign ? Images[name] : Images.placeHolderImage}
        priority="high"
        resizeMode="contain"
        style={styles.sign}
      />
    </View>
  );
}

/**
 * The absolute position takes no room in the layout, so the parent has to have a size.
 */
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
