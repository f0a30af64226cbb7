import { ConfigHelper } from '@/config/ConfigHelper';
import { VariantAttribute } from '@/utils/constants/catalogue';
import type { AllowedValue, ProductOption, VariantRecord } from './CatalogueProduct';
import { allowedValuesOf, attributeOf, variantValue } from './options';

const byPrice = (one: VariantRecord, other: VariantRecord): number =>
  one.priceInfo && other.priceInfo
    ? (one.priceInfo.price?.amount ?? 0) - (other.priceInfo.price?.amount ?? 0)
    : 0;

/** The value with which a product opens. The id is that of the pressed tile: a product's, a colour's or an article's. */
export function getDefaultVariantChoice(
  option: ProductOption,
  id?: string,
  variants: readonly VariantRecord[] = [],
): AllowedValue | undefined {
  const allowed = allowedValuesOf(option);
  if (!id) return allowed[0];
  const wantedId = id.toLowerCase();
  const same = allowed.find(({ value }) => value.toLowerCase() === wantedId);
  if (same) return same;
  const similar = allowed.find(({ value }) => value.toLowerCase().includes(wantedId));
  if (similar) return ConfigHelper.isConceptVoltari() ? allowed[0] : similar;

  const attribute = attributeOf(option);
  const findValue = (value?: string) => allowed.find((choice) => choice.value === value);
  const article = variants.find(({ sku }) => sku === id);
  if (article) return findValue(variantValue(article, attribute)) ?? allowed[0];
  if (option.attributeChoice?.type !== 'SIZE') return allowed[0];
  const [cheapest] = variants
    .filter((variant) => variantValue(variant, VariantAttribute.Color)?.toLowerCase().includes(wantedId))
    .sort(byPrice);
  return cheapest ? findValue(variantValue(cheapest, attribute)) : allowed[0];
}

/** Shared links leave out the blanks of a value, and names are not always written alike. */
const normalize = (text: string): string => text.replace(/[\s-]/g, '').toLowerCase();

/** The option's value that has one of these names. */
export const findValueByName = (option: ProductOption, texts: readonly string[]): AllowedValue | undefined =>
  allowedValuesOf(option).find(({ value, label }) =>
    texts.some((text) => [normalize(value), normalize(label)].includes(normalize(text))),
  );
