import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { toTitleCase } from '@/utils/capitals';
import type { PageFacts } from '../pageFacts';
import { AttributeGroupView } from './AttributeGroupView';
import { ProductDimensions } from './ProductDimensions';

/** The chosen article's technical sheet. What isn't known is undefined. */
export const sheetOf = ({ product, article }: Pick<PageFacts, 'product' | 'article'>) => ({
  productAttribute: article.productAttributeDetails,
  productDimensionDetails: product.productDimensionDetails,
  careInstructions: product.careInstructions,
  returnable: product.returnable,
});

export type TechnicalSheet = ReturnType<typeof sheetOf>;

interface Props extends Partial<TechnicalSheet> {
  /** Shows only the beginning, as on the page itself. */
  isInline?: boolean;
  /** The newer designs show the warranty elsewhere. */
  isRevampedDesign?: boolean;
}

const FEW_GROUPS = 2;
const WARRANTY = 'warrantyCare';

/** A product's technical sheet, its care instructions, and whether it can be returned. */
export function ProductOverviewDetails({
  productAttribute = [],
  productDimensionDetails,
  careInstructions = [],
  returnable,
  isInline = false,
  isRevampedDesign = false,
}: Props) {
  const { t } = useTranslation();
  const groups = productAttribute.filter(
    ({ groupName, style }) => !(isRevampedDesign && style === 'TABLE' && groupName === WARRANTY),
  );
  return (
    <>
      <ProductDimensions productDetails={productDimensionDetails} />
      {(isInline ? groups.slice(0, FEW_GROUPS) : groups).map((group) => (
        <AttributeGroupView
          key={group.groupName}
          group={group}
          isInline={isInline}
          hasCareInstructions={!isInline && careInstructions.length > 0}
        />
      ))}
      {!isInline && careInstructions.length > 0 && (
        <View style={styles.block} testID="careInstructions">
          <Text role="heading" textType="bold">
            {t('discovery:careInstructions')}
          </Text>
          {careInstructions.map(({ url, value }) => (
            <View key={value} style={styles.care}>
              {Boolean(url) && <Picture source={url} resizeMode="contain" style={styles.sign} />}
              <Text type="small" style={styles.text}>
                {url ? toTitleCase(value) : `• ${value}`}
              </Text>
            </View>
          ))}
        </View>
      )}
      {!isInline && returnable !== undefined && (
        <View style={styles.block}>
          <Text role="heading" textType="bold" testID="txtReturnable">
            {t(returnable ? 'discovery:productReturnable' : 'discovery:notReturnableFact')}
          </Text>
          {returnable && (
            <Text type="small" style={styles.text}>
              {t('discovery:returnInfoText')}
            </Text>
          )}
        </View>
      )}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 6 },
  care: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: 24, height: 24 },
  text: { flex: 1, color: colors.gray },
}));
