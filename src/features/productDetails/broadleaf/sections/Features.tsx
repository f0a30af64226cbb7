import { View } from 'react-native';
import { VideoBanner } from '@/components/media/VideoBanner';
import { Text } from '@/components/text/Text';
import type { ProductFeature } from '@/features/product/broadleaf/BrowseRepository';
import { createStyles } from '@/theme/createStyles';
import { FeaturePictures } from '../../components/FeaturePictures';

function Feature({ title, description, imageData = [], videoUrl }: ProductFeature) {
  const pictures = imageData.flatMap(({ url }) => url || []);
  return (
    <View style={styles.feature}>
      {title && (
        <Text textType="bold" style={styles.title}>
          {title}
        </Text>
      )}
      {description && (
        <View style={styles.point}>
          {!title && <Text aria-hidden>•</Text>}
          <Text style={styles.quiet}>{description}</Text>
        </View>
      )}
      {videoUrl && <VideoBanner videoSource={videoUrl} isFromProductDetailsScreen aria-label={title} />}
      {pictures.length > 0 && <FeaturePictures urls={pictures} />}
    </View>
  );
}

/** Advantages of the product. Those in a few words are a list. */
export const Features = ({ features }: { features: readonly ProductFeature[] }) => (
  <View style={styles.features}>
    {features.map((feature) => (
      <Feature key={JSON.stringify(feature)} {...feature} />
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  features: { gap: 4 },
  feature: { gap: 8 },
  title: { paddingTop: 8 },
  point: { flexDirection: 'row', gap: 8 },
  quiet: { flex: 1, color: colors.gray },
}));
