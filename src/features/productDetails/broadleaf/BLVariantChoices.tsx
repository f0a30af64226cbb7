import { ColourSwatches } from '@/components/product/ColourSwatches';
import { SizeChips } from '@/components/product/SizeChips';
import type { Choice, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import {
  attributeOf,
  chosenOf,
  getVariantDisplayOptions,
  isLookOption,
  isSizeOption,
} from '@/features/product/broadleaf/variants/options';
import type { StockMap } from '@/features/product/broadleaf/variants/stockMap';
import {
  isSoldOut,
  stockOf,
  type VariantChoice,
  valuesOffered,
} from '@/features/product/broadleaf/variants/variantChoice';
import { useTranslation } from '@/i18n/useTranslation';
import { priceText } from '@/utils/priceText';
import { stockNote } from '../stockNote';
import { swatchOf } from './catalogueFacts';

interface Props {
  choice: VariantChoice;
  stock?: StockMap;
  choose: (option: ProductOption, value: Choice) => void;
}

interface SizeProps extends Props {
  /** A value that the other choices do not come in. */
  missingOf: (option: ProductOption) => Choice | undefined;
  /** Sizes that another product has. */
  furtherSizes?: readonly string[];
  onFurtherSizePress?: (size: string) => void;
  onSizeGuidePress?: () => void;
}

const titleOf = (option: ProductOption): string => option.label || attributeOf(option);

/** What changes the look of a product: its colours, or the designs of a gift card. */
export const BLColours = ({ choice, stock, choose }: Props) =>
  getVariantDisplayOptions(choice.productData)
    .filter(isLookOption)
    .map((option) => {
      const colours = valuesOffered(choice, option, stock);
      return (
        <ColourSwatches
          key={option.id}
          title={titleOf(option)}
          colours={colours.map((colour) => ({
            code: colour.value,
            name: colour.label,
            picture: swatchOf(choice.productData, colour.value),
            isSoldOut: isSoldOut(choice, option, colour, stock),
          }))}
          selected={chosenOf(choice.selectedVariantOptions, option)?.value ?? ''}
          onSelect={(code) => {
            const colour = colours.find(({ value }) => value === code);
            if (colour) choose(option, colour);
          }}
        />
      );
    });

const FURTHER = 'further/';

/** What else is to be chosen: sizes, lengths, capacities, or the amounts of a gift card. */
export function BLSizes({ choice, stock, choose, missingOf, furtherSizes = [], ...press }: SizeProps) {
  const { t } = useTranslation();
  const options = getVariantDisplayOptions(choice.productData).filter((option) => !isLookOption(option));
  return options.map((option) => {
    const values = valuesOffered(choice, option, stock);
    const isSize = isSizeOption(option);
    const missing = missingOf(option);
    const note = choice.productVariant && option === options.at(-1) ? stockNote(stockOf(choice, stock)) : {};
    return (
      <SizeChips
        key={option.id}
        title={titleOf(option)}
        sizes={[
          ...values.map((value) => ({
            code: value.value,
            // The catalogue writes the amount of a gift card as "KWD 4.5".
            label: attributeOf(option) === 'Amount' ? priceText(value.label) : value.label,
            isSoldOut: isSoldOut(choice, option, value, stock),
          })),
          ...(isSize ? furtherSizes : []).map((label) => ({
            code: FURTHER + label,
            label,
            isSoldOut: false,
            isElsewhere: true,
          })),
        ]}
        selected={chosenOf(choice.selectedVariantOptions, option)?.value ?? ''}
        error={missing && t('discovery:pairMissing', { size: missing.label })}
        onSelect={(code) => {
          const value = values.find((other) => other.value === code);
          if (value) choose(option, value);
          else press.onFurtherSizePress?.(code.slice(FURTHER.length));
        }}
        onSizeGuidePress={isSize ? press.onSizeGuidePress : undefined}
        {...note}
      />
    );
  });
}
