import { View } from 'react-native';
import { HtmlText, type RenderBlock } from '@/components/html/HtmlText';
import { textOf } from '@/components/html/parseHtml';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** The word, such as "Width", comes before its number. */
const renderMeasure: RenderBlock = (node) => {
  if (node.name !== 'li') return undefined;
  const name = node.children.find((child) => child.name === 'span');
  const value = node.children.filter((child) => child !== name);
  return (
    <View style={styles.row}>
      {name && (
        <Text type="small" style={styles.name}>
          {textOf(name)}
        </Text>
      )}
      <Text type="small" style={styles.value}>
        {value.map(textOf).join('').trim()}
      </Text>
    </View>
  );
};

/** Measurements of the product. */
export function ProductDimensions({ productDetails = '' }: { productDetails?: string }) {
  const { t } = useTranslation();
  if (!productDetails) return null;
  return (
    <View style={styles.block} testID="dimensions">
      <Text role="heading" textType="bold" testID="txtOverviewHeading">
        {t('discovery:dimensions')}
      </Text>
      <HtmlText value={productDetails} renderBlock={renderMeasure} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 6 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 4 },
  name: { width: 96, color: colors.gray },
  value: { flex: 1 },
}));
