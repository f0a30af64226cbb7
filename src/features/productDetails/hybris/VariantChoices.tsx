import { ColourSwatches } from '@/components/product/ColourSwatches';
import { SizeChips } from '@/components/product/SizeChips';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductDetail } from '@/models/ProductDetail';
import { InlineLoadingOverlay } from '../components/InlineLoadingOverlay';
import { stockNote } from '../stockNote';
import { isGiftCard, stockLevelOf } from './basketRules';
import { fastDeliveryChoice, sizeChoices } from './sizes';

interface Props {
  product: ProductDetail;
  variant: ProductDetail;
  /** Articles that a store nearby sends at once. */
  fast: ReadonlySet<string>;
}

interface ColourProps extends Props {
  onColourPress: (code: string) => void;
}

interface SizeProps extends Props {
  /** Price and offers of a size are on their way. */
  isPriceLoading: boolean;
  /** A size that the chosen colour does not come in. */
  missingSize?: string;
  /** Of the shopper's city, where only its stock counts. */
  warehouse?: string;
  onSizePress: (code: string) => void;
  /** The size is another product's. */
  onExtendedSizePress: () => void;
  onSizeGuidePress: () => void;
}

const isOnItsWay = ({ isPDPDataFetchComplete }: ProductDetail): boolean =>
  !isPDPDataFetchComplete && ConfigHelper.getPageLoadOptimizationsConfig().isInlineLoaderForVariantsEnabled;

/** The colours of a product. */
export function Colours({ product, variant, fast, onColourPress }: ColourProps) {
  const { t } = useTranslation();
  const colours = product.variants.filter(({ color }) => color);
  if (colours.length === 0) return null;
  const hasMarks = fastDeliveryChoice(product, variant) === 'colour';
  const isShown = (code: string) => [variant.colorVariantCode, variant.code].includes(code);
  return (
    <InlineLoadingOverlay visible={isOnItsWay(product)}>
      <ColourSwatches
        title={t(isGiftCard(product) ? 'discovery:cardDesign' : 'discovery:colors')}
        colours={colours.map(({ code, color, colorImageUrl, stock }) => ({
          code,
          name: color,
          picture: colorImageUrl,
          isSoldOut: stock?.stockLevel === 0,
          isFast: hasMarks && fast.has(code),
        }))}
        selected={colours.find(({ code }) => isShown(code))?.code ?? ''}
        onSelect={onColourPress}
      />
    </InlineLoadingOverlay>
  );
}

/** The sizes of the chosen colour, on the page and in the sheet that asks for one. */
export function Sizes({
  product,
  variant,
  fast,
  isPriceLoading,
  missingSize,
  warehouse,
  ...press
}: SizeProps) {
  const { t } = useTranslation();
  const hasMarks = fastDeliveryChoice(product, variant) === 'size';
  const sizes = sizeChoices(product, variant).map((size) => ({
    ...size,
    isFast: hasMarks && fast.has(size.code),
  }));
  const isStockShown =
    product.isPDPDataFetchComplete && product.purchasable && !(sizes.length > 0 && !variant.sizeCode);
  const note = isStockShown ? stockNote(stockLevelOf(variant, warehouse)) : {};
  if (sizes.length === 0) return null;
  return (
    <InlineLoadingOverlay visible={isPriceLoading || isOnItsWay(product)}>
      <SizeChips
        title={t(isGiftCard(product) ? 'discovery:cardValue' : 'discovery:size')}
        sizes={sizes}
        selected={variant.sizeCode}
        error={missingSize && t('discovery:pairMissing', { size: missingSize })}
        onSelect={(code) =>
          sizes.find((size) => size.code === code)?.isElsewhere
            ? press.onExtendedSizePress()
            : press.onSizePress(code)
        }
        onSizeGuidePress={product.sizeGuideCode ? press.onSizeGuidePress : undefined}
        canChooseSoldOut
        {...note}
      />
    </InlineLoadingOverlay>
  );
}
