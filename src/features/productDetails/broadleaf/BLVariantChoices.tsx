import type { AllowedValue, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import {
  allowedValuesOf,
  attributeOf,
  getVariantDisplayOptions,
} from '@/features/product/broadleaf/variants/options';
import type { StockMap } from '@/features/product/broadleaf/variants/stockMap';
import {
  stockOf,
  type VariantChoice,
  valuesOffered,
} from '@/features/product/broadleaf/variants/variantChoice';
import { useTranslation } from '@/i18n/useTranslation';
import { priceText } from '@/utils/priceText';
import { ColourSwatches } from '../components/ColourSwatches';
import { SizeChips } from '../components/SizeChips';
import { stockNote } from '../stockNote';
import { swatchOf } from './catalogueFacts';
import { chosenOf, isSoldOut } from './pageChoice';

interface Props {
  choice: VariantChoice;
  stock?: StockMap;
  choose: (option: ProductOption, value: AllowedValue) => void;
}

interface SizeProps extends Props {
  /** A size that the chosen colour does not come in. */
  missingSize?: string;
  /** Sizes that another product has. */
  furtherSizes?: readonly string[];
  onFurtherSizePress?: () => void;
  onSizeGuidePress?: () => void;
}

const titleOf = (option: ProductOption): string => option.label || attributeOf(option);

/** The colours of a product, or the designs of a gift card. */
export function BLColours({ choice, stock, choose }: Props) {
  const [option] = getVariantDisplayOptions(choice.productData);
  if (!option) return null;
  const colours = valuesOffered(choice, option, stock);
  return (
    <ColourSwatches
      title={titleOf(option)}
      colours={colours.map((colour) => ({
        code: colour.value,
        name: colour.label,
        picture: swatchOf(choice.productData, colour.value),
        isSoldOut: isSoldOut(choice, option, colour, stock),
      }))}
      selected={chosenOf(choice, option)?.value ?? ''}
      onSelect={(code) => {
        const colour = colours.find(({ value }) => value === code);
        if (colour) choose(option, colour);
      }}
    />
  );
}

const labelOf = (option: ProductOption, wanted: string): string =>
  allowedValuesOf(option).find(({ value }) => value === wanted)?.label ?? wanted;

const FURTHER = 'further/';

/** What the chosen colour comes in: sizes, capacities, or the amounts of a gift card. */
export function BLSizes({ choice, stock, choose, missingSize, furtherSizes = [], ...press }: SizeProps) {
  const { t } = useTranslation();
  const [, option] = getVariantDisplayOptions(choice.productData);
  if (!option) return null;
  const sizes = valuesOffered(choice, option, stock);
  const selected = chosenOf(choice, option)?.value ?? '';
  return (
    <SizeChips
      title={titleOf(option)}
      sizes={[
        ...sizes.map((size) => ({
          code: size.value,
          // The catalogue writes the amount of a gift card as "KWD 4.5".
          label: attributeOf(option) === 'Amount' ? priceText(size.label) : size.label,
          isSoldOut: isSoldOut(choice, option, size, stock),
        })),
        ...furtherSizes.map((label) => ({
          code: FURTHER + label,
          label,
          isSoldOut: false,
          isElsewhere: true,
        })),
      ]}
      selected={selected}
      error={missingSize && t('discovery:pairMissing', { size: labelOf(option, missingSize) })}
      onSelect={(code) => {
        const size = sizes.find(({ value }) => value === code);
        if (size) choose(option, size);
        else press.onFurtherSizePress?.();
      }}
      onSizeGuidePress={press.onSizeGuidePress}
      {...(selected && stockNote(stockOf(choice, stock)))}
    />
  );
}
