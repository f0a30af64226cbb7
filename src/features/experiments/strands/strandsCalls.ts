import { heldClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CMSProductRail } from '@/models/CMSProductRail';
import { ObjectMapper } from '@/models/ObjectMapper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { ProductRecommendations } from '../models/ProductRecommendations';
import { getEngineUserId } from '../services/engineUserId';

interface Recommended {
  itemId: string;
  metadata: {
    name: string;
    link: string;
    picture: string;
    price: number;
    properties: Partial<
      Record<'brand' | 'baseProduct' | 'colorVariantCode' | 'wasPrice' | 'typeEn' | 'typeAr', string>
    >;
  };
}

interface Answer {
  result?: { code: number; recommendations?: Recommended[] };
}

/** The service's word for "it did not work". */
const FAILED = 1;
const client = heldClient();
const service = () => client(`${ConfigHelper.getStrandsUrl()}/api2`);

let member = '';

/** Members are known by their number, everybody else by the installation. */
export const strandsUser = {
  read: async (): Promise<string> => member || getEngineUserId(),
  isMember: (): boolean => member !== '',
  set(id: string): void {
    member = id;
  },
};

type Parameter = readonly [name: string, value: string];

/** A name may come more than once. */
const query = async (own: readonly Parameter[]): Promise<string> =>
  [
    ['apid', ConfigHelper.getStrandsConfig().appId] as const,
    ['user', await strandsUser.read()] as const,
    ...own,
  ]
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

function productOf({ itemId, metadata }: Recommended): object {
  const { name, link, picture, price, properties } = metadata;
  const currencyIso = ConfigHelper.getISOCurrencyCode();
  const was = Number(properties.wasPrice ?? 0);
  return {
    code: itemId,
    baseProductPK: properties.baseProduct,
    colorVariantCode: properties.colorVariantCode,
    name,
    url: link,
    images: [{ url: picture }],
    price: { value: price, currencyIso },
    ...(was > price && { basePrice: { value: was, currencyIso } }),
    brand: { name: properties.brand },
    typeEn: properties.typeEn,
    typeAr: properties.typeAr,
  };
}

export const strandsCalls = {
  async getRecommendations(template: string, own: readonly Parameter[]): Promise<ProductRecommendations> {
    const rail = Object.assign(new ProductRecommendations(), { template });
    const asked = await query([...own, ['tpl', template]]);
    const answer = await service().get<Answer>(`/recs/item/get.sbs?${asked}`);
    if (!answer?.result || answer.result.code === FAILED) {
      Logger.error('Strands recommends nothing', { template });
      return rail;
    }
    const products = (answer.result.recommendations ?? []).map(productOf);
    return Object.assign(rail, { products: ObjectMapper.deserializeArray(CMSProductRail, products) });
  },

  /** Nobody waits for it, and nothing fails with it. */
  async trackEvent(name: string, own: readonly Parameter[] = []): Promise<void> {
    try {
      const { result } = (await service().get<Answer>(`/event/${name}?${await query(own)}`)) ?? {};
      if (result?.code === FAILED) Logger.error('Strands refuses an event', { name });
    } catch (error) {
      Logger.error('Strands was not told of an event', { name, reason: messageOf(error) });
    }
  },
};
