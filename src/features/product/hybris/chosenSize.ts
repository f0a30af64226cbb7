import { copyWith } from '@/models/model';
import { Price } from '@/models/Price';
import type { ProductDetail } from '@/models/ProductDetail';
import { roundAmount } from '@/utils/money';
import type { PricePromotion } from '../models/PricePromotion';

/** A size with its own price and offers, if it has any. */
export interface ChosenSize {
  code: string;
  prices?: PricePromotion;
}

export const withPrices = (product: ProductDetail, prices: PricePromotion): ProductDetail => {
  const { price, basePrice, loyaltyPoints, potentialPromotions, promotionTimer } = prices;
  return copyWith(product, { price, basePrice, loyaltyPoints, potentialPromotions, promotionTimer });
};

/** The back end's instalments are those of the colour's price. A size with another price is divided equally. */
function withInstalmentsOf(price: number, colour: ProductDetail): ProductDetail {
  if (price === colour.price.value) return colour;
  const shareOf = (count: number) => new Price({ value: roundAmount(price / (count || 1)) });
  const { tabbyEmiData: tabby, tamaraEMIData: tamara } = colour;
  return copyWith(colour, {
    tabbyEmiData: copyWith(tabby, { priceData: shareOf(tabby.installmentsCount) }),
    tamaraEMIData: copyWith(tamara, { priceData: shareOf(tamara.installmentsCount) }),
  });
}

/** The shown colour with its chosen size, at that size's price. */
export function applyChosenSize(colour: ProductDetail, { code, prices }: ChosenSize): ProductDetail {
  if (code === '' || colour.variants.length === 0) return colour;
  const variants = colour.variants.map((size) => copyWith(size, { isSelected: size.code === code }));
  const withSizes = copyWith(colour, { variants });
  if (!prices || !variants.some(({ isSelected }) => isSelected)) return withSizes;
  return withPrices(withInstalmentsOf(prices.price.value, withSizes), prices);
}
