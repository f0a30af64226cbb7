import { ConfigHelper } from '@/config/ConfigHelper';
import { askStrands, type Parameter } from '@/features/analytics/strands/strandsHost';
import { readModels } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';
import { readAmount } from '@/utils/money';
import { readEach } from '@/utils/readEach';
import { ProductRecommendations } from '../models/ProductRecommendations';

interface Recommended {
  itemId: string;
  metadata: {
    name: string;
    link: string;
    picture: string;
    price: number;
    properties?: Partial<
      Record<'brand' | 'baseProduct' | 'colorVariantCode' | 'wasPrice' | 'typeEn' | 'typeAr', string>
    >;
  };
}

function productOf({ itemId, metadata }: Recommended): object {
  const { name, link, picture, properties = {} } = metadata;
  const currencyIso = ConfigHelper.getISOCurrencyCode();
  const price = readAmount(metadata.price) ?? 0;
  const wasPrice = readAmount(properties.wasPrice) ?? 0;
  return {
    code: itemId,
    baseProductPK: properties.baseProduct,
    colorVariantCode: properties.colorVariantCode,
    name,
    url: link,
    images: [{ url: picture }],
    price: { value: price, currencyIso },
    ...(wasPrice > price && { basePrice: { value: wasPrice, currencyIso } }),
    brand: { name: properties.brand },
    typeEn: properties.typeEn,
    typeAr: properties.typeAr,
  };
}

/** Resolves with an empty rail, but with its name, when there is no answer. */
export async function requestStrandsRail(
  template: string,
  parameters: readonly Parameter[],
): Promise<ProductRecommendations> {
  const result = await askStrands<{ recommendations?: Recommended[] }>('/recs/item/get.sbs', [
    ...parameters,
    ['tpl', template],
  ]);
  const products = readEach(result?.recommendations ?? [], productOf);
  return Object.assign(new ProductRecommendations(), {
    template,
    products: readModels(RailProduct, products),
  });
}
