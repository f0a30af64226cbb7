import type { Context, Hono } from 'hono';
import { find } from '../../catalogue/catalogue';
import { isConceptCode } from '../../catalogue/concepts';
import { regionsOf, type Store, storesOf } from '../../catalogue/places';
import { areaIn } from '../../delivery/areas';
import { deliveryTerms } from '../../delivery/deliveryTerms';
import { promiseFor } from '../../delivery/promise';
import { Refusal } from '../../Refusal';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { storeStock } from '../../stock/storeStock';
import { shopperOf } from '../caller';
import { regionRecord } from '../locations';
import { storeInventory } from '../storeInventory';
import { storeRecord } from '../storeRecord';
import { needsToken } from './access';
import { countryOf, languageOf } from './calls';
import { estimateRecord } from './estimateRecord';
import { refuse } from './refuse';

interface AskedLine {
  refId?: string;
  products?: string[];
}

const SITE = '/v3/:site/:language';

/** "zentoae" is Zento's site in the Emirates. */
const storesOfSite = (c: Context<SandboxEnv>): Store[] => {
  const concept = c.req.param('site')?.slice(0, -2) ?? '';
  return storesOf(countryOf(c), isConceptCode(concept) ? concept : undefined).filter(({ closed }) => !closed);
};

/** Stores that have a product, and delivery dates. */
export function productStoreRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${SITE}/activedeliveryzones`, (c) => {
    const { courier, fleet } = deliveryTerms[countryOf(c)];
    return c.json(
      ['Z1', 'Z2'].map((zone) => ({
        zone,
        deliveryCharge: courier.charge,
        gdmsDeliveryCharge: fleet.charge,
        gdmsFreeDeliveryThreshold: fleet.freeFrom,
      })),
    );
  });
  app.get(`${SITE}/address/areaAndRegion`, (c) => {
    const areas = regionsOf(countryOf(c)).flatMap((region) => region.areas);
    return c.json({
      qrtLocationDataList: areas.map(({ code, region, zone }) => ({
        areaCode: code,
        regionCode: region,
        zone,
      })),
    });
  });
  app.post(`${SITE}/users/:userId/saveLocation`, needsToken, (c) => {
    const shopper = shopperOf(c);
    const { code } = areaIn(countryOf(c), c.req.query('areaCode'));
    if (shopper) shopper.area = code;
    return c.json({});
  });

  app.post('/v2/:site/:language/storeLocator', (c) => {
    const language = languageOf(c);
    const stores = storesOfSite(c);
    return c.json({
      pointOfServicess: stores.map((store) => storeRecord(store, language)),
      regions: { regions: regionsOf(countryOf(c)).map((region) => regionRecord(region, language)) },
    });
  });

  app.get(`${SITE}/product/store-stock`, (c) => {
    const { productCode = '', ...question } = c.req.query();
    const article = find(productCode);
    if (!article) return refuse(c, 400, 'UnknownIdentifierError', `There is no product ${productCode}`);
    const language = languageOf(c);
    const { stores, indexToken } = storeStock(
      c.var.world,
      article,
      productCode,
      storesOfSite(c),
      question,
      language,
    );
    return c.json({
      stockData: stores.map(({ store, stockCode, status, distance }) => ({
        storeName: store.name[language],
        latitude: store.latitude,
        longitude: store.longitude,
        rmsCode: inSecondForm(c.var.world) ? store.code : Number(store.storeCode),
        workinghours: store.hours[language],
        storeDistance: distance,
        stockStatus: status,
        stockCode,
      })),
      indexToken,
    });
  });

  app.post(`${SITE}/stock/storeInventory`, async (c) => {
    const { areaCode = '', lines = [] } = await c.req.json<{ areaCode?: string; lines?: AskedLine[] }>();
    const requestedLines = lines.map(({ refId, products = [] }) => ({ refId, codes: products }));
    const { storeCode } = areaIn(countryOf(c), areaCode);
    return c.json(storeInventory(c.var.world, storeCode, requestedLines, languageOf(c)));
  });
  app.get(`${SITE}/deliveryEstimate`, (c) => {
    const { areaCode, productCode = '' } = c.req.query();
    const article = find(productCode);
    if (!article) throw new Refusal('unknown product', productCode);
    const area = areaCode ? areaIn(countryOf(c), areaCode) : undefined;
    return c.json(estimateRecord(promiseFor(article, languageOf(c), area)));
  });
}
