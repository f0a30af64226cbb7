import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductDetail } from '@/models/ProductDetail';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import type { PageFacts } from '../pageFacts';

interface Point {
  icon: ImageName;
  title: TextKey;
  /** The back end's own words. */
  message: string;
}

type Flags = PageFacts['page']['experiments'];

/** What speaks for the product beside its price. */
function sellingPoints(
  { productUSPMessage: facts, vendor }: ProductDetail,
  { isAssemblyHidden, uspOverviewCustomizedPDP }: Flags,
  t: (key: TextKey) => string,
): Point[] {
  const points: (Point | false)[] = [
    ConfigHelper.isMarketPlaceVendor(vendor.type) &&
      !isAssemblyHidden &&
      Boolean(facts.assemblyRequired) && {
        icon: 'selfAssembly',
        title: 'discovery:requireSelfAssembly',
        message: t('discovery:requireSelfAssemblyMessage'),
      },
    uspOverviewCustomizedPDP &&
      Boolean(facts.assemblyProvided) && {
        icon: 'freeAssembly',
        title: 'discovery:getFreeAssembly',
        message: t('discovery:freeAssembleMessage'),
      },
    facts.warranty !== '' && {
      icon: 'warranty',
      title: 'discovery:warrantyProtection',
      message: facts.warranty,
    },
  ];
  return points.filter((point) => point !== false);
}

export function SellingPoints({ product, page }: PageFacts) {
  const { t } = useTranslation();
  const points = sellingPoints(product, page.experiments, t);
  if (points.length === 0) return null;
  return (
    <View style={styles.block} testID="sellingPoints">
      {points.map(({ icon, title, message }) => (
        <View key={title} style={styles.row}>
          <Picture source={Images[icon]} resizeMode="contain" style={styles.icon} />
          <View style={styles.words}>
            <Text textType="bold">{t(title)}</Text>
            <Text type="small" style={styles.quiet}>
              {message}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28 },
  words: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
