import { dropZeroFraction } from '@/utils/money';
import { numberOf } from '@/utils/numberOf';
import { model, number, text } from './model';

export class Price extends model('Price', {
  currencyIso: text(),
  formattedValue: text('0'),
  value: number(),
  wasPrice: number(),
  employeePrice: number(),
}) {
  /** "AED 1,250.00" reads "AED 1,250"; "KWD 1.005" stays. */
  get formattedValue(): string {
    return dropZeroFraction(super.formattedValue);
  }
}

type PricedJson = Record<string, unknown> & {
  price?: { currencyIso?: string; wasPrice?: unknown };
  basePrice?: { value?: unknown };
};

/** The price before a reduction comes beside the price, or only in it. */
export function unifyPrices(json: Record<string, unknown>): Record<string, unknown> {
  const { price, basePrice }: PricedJson = json;
  if (numberOf(basePrice?.value) || !numberOf(price?.wasPrice)) return json;
  return { ...json, basePrice: { currencyIso: price?.currencyIso, value: price?.wasPrice } };
}
