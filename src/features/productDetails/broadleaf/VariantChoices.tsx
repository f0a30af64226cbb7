import { useSelector } from 'react-redux';
import { useTilloDesign } from '@/components/base/useTokenDesign';
import { ColourSwatches } from '@/components/product/ColourSwatches';
import { SizeChips } from '@/components/product/SizeChips';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { Choice, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import {
  attributeOf,
  findChoice,
  isColourOrDesign,
  isSizeOption,
  variantOptionsOf,
} from '@/features/product/broadleaf/variants/options';
import type { StockMap } from '@/features/product/broadleaf/variants/stockMap';
import {
  choose as chooseIn,
  isSoldOut,
  stockOf,
  type VariantChoice,
  valuesOffered,
} from '@/features/product/broadleaf/variants/variantChoice';
import { mediaTag } from '@/features/product/mediaTags';
import { useTranslation } from '@/i18n/useTranslation';
import { stockNote } from '../facts/stockNote';
import { swatchOf } from './choiceFacts';
import { labelOf } from './pageChoice';
import type { FastArticles } from './useFastArticles';
import type { useOtherSizes } from './useOtherSizes';
import type { useSizeGuide } from './useSizeGuide';

interface Props {
  choice: VariantChoice;
  stock?: StockMap;
  choose: (option: ProductOption, value: Choice) => void;
  /** Articles with fast delivery. */
  fastArticles: FastArticles;
}

/** Marks fast articles only while others are slower. */
const isFast = (choice: VariantChoice, { skus, areAll }: FastArticles): boolean =>
  !areAll && articlesOf(choice).some((sku) => skus.has(sku));

const articlesOf = ({ productVariant, variantsOfFirstOption }: VariantChoice): string[] =>
  (productVariant ? [productVariant] : variantsOfFirstOption).flatMap(({ sku }) => sku ?? []);

interface SizeProps extends Props {
  /** The wanted value that doesn't exist together with the other choices. */
  missingValueOf: (option: ProductOption) => Choice | undefined;
  otherSizes: ReturnType<typeof useOtherSizes>;
  sizeGuide: ReturnType<typeof useSizeGuide>;
}

const titleOf = (option: ProductOption): string => option.label || attributeOf(option);

/** Options that change how a product looks: its colours, or the designs of a gift card. */
export function Colours({ choice, stock, choose, fastArticles }: Props) {
  const isRevamped = useSelector(ExperimentSelector.isPDPREvampEnabled);
  const isTilloDesign = useTilloDesign();
  return variantOptionsOf(choice.productData)
    .filter(isColourOrDesign)
    .map((option) => {
      const colours = valuesOffered(choice, option, stock);
      return (
        <ColourSwatches
          key={option.id}
          isRinged={isRevamped && ConfigHelper.isPDPRevampEnabled() && !isTilloDesign}
          title={titleOf(option)}
          colours={colours.map((colour) => ({
            code: colour.value,
            name: colour.label,
            picture: swatchOf(choice.productData, mediaTag(attributeOf(option), colour.value)),
            isSoldOut: isSoldOut(choice, option, colour, stock),
            isFast:
              variantOptionsOf(choice.productData).length === 1 &&
              isFast(chooseIn(choice, option, colour), fastArticles),
          }))}
          selected={findChoice(choice.selectedVariantOptions, option)?.value ?? ''}
          onSelect={(code) => {
            const colour = colours.find(({ value }) => value === code);
            if (colour) choose(option, colour);
          }}
        />
      );
    });
}

const FURTHER = 'further/';

/** All other options: sizes, lengths, capacities, or the amounts of a gift card. */
export function Sizes({
  choice,
  stock,
  choose,
  fastArticles,
  missingValueOf,
  otherSizes,
  sizeGuide,
}: SizeProps) {
  const { t } = useTranslation();
  const options = variantOptionsOf(choice.productData).filter((option) => !isColourOrDesign(option));
  return options.map((option) => {
    const values = valuesOffered(choice, option, stock);
    // A package lists sizes, but none can be chosen.
    if (values.length === 0) return null;
    const isSize = isSizeOption(option);
    const missing = missingValueOf(option);
    const isLast = option === options.at(-1);
    return (
      <SizeChips
        key={option.id}
        title={titleOf(option)}
        sizes={[
          ...values.map((value) => ({
            code: value.value,
            label: labelOf(option, value),
            isSoldOut: isSoldOut(choice, option, value, stock),
            isFast: isLast && isFast(chooseIn(choice, option, value), fastArticles),
          })),
          ...(isSize ? otherSizes.furtherSizes : []).map((label) => ({
            code: FURTHER + label,
            label,
            isSoldOut: false,
            isElsewhere: true,
          })),
        ]}
        selected={findChoice(choice.selectedVariantOptions, option)?.value ?? ''}
        error={missing && t('discovery:pairMissing', { size: missing.label })}
        onSelect={(code) => {
          const value = values.find((other) => other.value === code);
          if (value) choose(option, value);
          else otherSizes.openFurtherSize(code.slice(FURTHER.length));
        }}
        onSizeGuidePress={isSize ? sizeGuide.open : undefined}
        {...(isLast && stockNote(choice.productVariant && stockOf(choice, stock)))}
      />
    );
  });
}
