import { View } from 'react-native';
import { ScaledImage } from '@/components/image/ScaledImage';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** The maker's pictures of special features. */
export const FeaturePictures = ({ urls }: { urls: readonly string[] }) => (
  <View style={styles.toEdges} testID="featurePictures">
    {urls.map((uri) => (
      <ScaledImage key={uri} uri={uri} width={theme.viewport.width} />
    ))}
  </View>
);

const styles = createStyles(({ layout }) => ({ toEdges: { marginHorizontal: -layout.screenPadding } }));
