import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { compositionOf } from '@/features/product/broadleaf/productFields';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { PageFacts } from '../pageFacts';

const COTTON: Record<string, readonly string[]> = {
  en: ['100% Cotton'],
  ar: ['100% قطن', '100 قطن'],
};

export const isPureCotton = ({ article }: PageFacts): boolean =>
  COTTON[ConfigHelper.getLanguage()]?.includes(compositionOf(article)) ?? false;

/** A label for pure cotton. */
export const CottonLabel = ({ article }: PageFacts) => (
  <View style={styles.cotton} testID="cottonLabel">
    <Picture source={Images.cottonMaterial} resizeMode="contain" style={styles.boll} />
    <Text type="small">{compositionOf(article)}</Text>
  </View>
);

const styles = createStyles(() => ({
  cotton: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  boll: { width: 16, height: 16 },
}));
