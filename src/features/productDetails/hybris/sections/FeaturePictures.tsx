import { View } from 'react-native';
import { ScaledImage } from '@/components/image/ScaledImage';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { PageFacts } from '../pageFacts';

export const featurePicturesOf = ({ product }: Pick<PageFacts, 'product'>): string[] =>
  product.featureModule.flatMap(({ imageUrl }) => imageUrl || []);

/** The maker's pictures of special features. */
export const FeaturePictures = (facts: PageFacts) => (
  <View style={styles.toEdges} testID="featurePictures">
    {featurePicturesOf(facts).map((uri) => (
      <ScaledImage key={uri} uri={uri} width={theme.viewport.width} />
    ))}
  </View>
);

const styles = createStyles(({ layout }) => ({ toEdges: { marginHorizontal: -layout.screenPadding } }));
