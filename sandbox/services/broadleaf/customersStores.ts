/*
 * Answers requests about physical stores: the stores of a brand, an article's stock in them, a
 * customer's receipts from store purchases, and the default store. Store lists and stock need a
 * context, while receipts and the default store need the customer. The brand comes from the query
 * for the store list, and from the calling application, through conceptOf, for stock and the
 * default store. Closed stores are left out of the list and of the stock answer.
 */
import type { Context, Hono } from 'hono';
import { find } from '../../catalogue/catalogue';
import { type ConceptCode, concepts, countryCodes, isConceptCode } from '../../catalogue/concepts';
import { storesOf } from '../../catalogue/places';
import { defaultStoresOf } from '../../people/defaultStores';
import { Refusal } from '../../Refusal';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { storeStock } from '../../stock/storeStock';
import { shopperOf } from '../caller';
import { receiptsOf } from '../receipts';
import { picturesOf } from '../search/pictureAddress';
import { applicationOf, languageOf, needsContext } from './access';
import { CUSTOMER, needsCustomer } from './customers';
import { priceContextOf } from './priceContext';
import { refuse } from './refuse';
import { storeOf } from './storeOf';

const PURCHASES = `${CUSTOMER}/store-purchases`;
const DEFAULT_STORE = `${CUSTOMER}/default-store`;

const receipts = (c: Context<SandboxEnv>) =>
  receiptsOf(shopperOf(c)!, { language: languageOf(c), address: picturesOf(c.req.url) });
const defaults = (c: Context<SandboxEnv>) => defaultStoresOf(c.var.world, shopperOf(c)!);

function conceptOf(c: Context<SandboxEnv>): ConceptCode {
  // The part before the hyphen is the concept, so "dovrin-kw" gives "dovrin". An application that
  // names no known concept is treated as zento.
  const [concept] = applicationOf(c).split('-');
  return isConceptCode(concept) ? concept : 'zento';
}

/** Every store of one brand in a country. */
export function storeListRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/stores/allStores/:country', needsContext, (c) => {
    // The country in the path is lowercased first, so KW is looked up as kw. An unknown country or
    // brand leaves the handler as a thrown Refusal.
    const country = countryCodes.find((code) => code === c.req.param('country').toLowerCase());
    const concept = c.req.query('conceptShortCode') ?? '';
    if (!country || !isConceptCode(concept)) throw new Refusal('unknown shop', concept);
    const open = storesOf(country, concept).filter(({ closed }) => !closed);
    return c.json({ content: open.map((store) => storeOf(c.var.world, store, languageOf(c))) });
  });

  /** Stock of an article in the stores of the caller's brand. */
  app.get('/api/stores/stock', needsContext, (c) => {
    // Every query parameter except skuCode passes on to storeStock as the question, so a new one
    // gets there without a change here.
    const { skuCode = '', ...question } = c.req.query();
    const { country, language } = priceContextOf(c);
    const article = find(skuCode);
    if (!article) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    const open = storesOf(country, conceptOf(c)).filter(({ closed }) => !closed);
    const { stores, indexToken } = storeStock(c.var.world, article, skuCode, open, question, language);
    return c.json({
      storeDetails: stores.map(({ store, stockCode, status, distance }) => {
        const { locationNumber, latitude, longitude } = store;
        // The two forms carry the same data under different names: the second renames the status
        // and the location number, and nests the coordinates under address. A field added to one
        // branch is missing from the other.
        return {
          storeName: store.name[language],
          storeDistance: distance,
          stockCode,
          workinghours: store.hours[language],
          ...(inSecondForm(c.var.world)
            ? { stock: status, locationNumber, address: { latitude, longitude } }
            : { stockStatus: status, rmsCode: locationNumber, latitude, longitude }),
        };
      }),
      indexToken,
    });
  });
}

/** Purchases in stores, and pickup stores. */
export function customerStoreRoutes(app: Hono<SandboxEnv>): void {
  const answerReceipt = (c: Context<SandboxEnv>, record?: object) =>
    record ? c.json(record) : refuse(c, 404, 'RECEIPT_NOT_FOUND');

  app.get(PURCHASES, needsCustomer, (c) => {
    const { currentPage = '0', brand } = c.req.query();
    // Without currentPage, page 0 is asked for.
    return c.json(receipts(c).page(Number(currentPage), brand));
  });
  // This route must stay ahead of the one with :number. Hono tries handlers in the order of
  // registration, and "brands" would otherwise be taken for a receipt's number.
  app.get(`${PURCHASES}/brands`, needsCustomer, (c) => c.json({ offlineConceptsData: receipts(c).brands() }));
  app.get(`${PURCHASES}/:number`, needsCustomer, (c) =>
    answerReceipt(c, receipts(c).find(c.req.param('number'), c.req.query('concept'))),
  );
  app.get(`${PURCHASES}/:number/receipt`, needsCustomer, (c) =>
    answerReceipt(c, receipts(c).printed(c.req.param('number'))),
  );

  app.get(DEFAULT_STORE, needsContext, needsCustomer, (c) => {
    const concept = conceptOf(c);
    // The choice is kept per concept, so the same customer can have a store in one brand and get a
    // 404 in another.
    const store = defaults(c).chosen(concept);
    if (!store) return refuse(c, 404, 'STORE_NOT_FOUND');
    // Here a store has its brand's name, and as its id the code by which it is chosen.
    const names = { id: store.storeCode, name: concepts[concept].name.en };
    // The names are spread last so that their id and name replace those from storeOf.
    return c.json({ ...storeOf(c.var.world, store, languageOf(c)), ...names });
  });
  app.post(`${DEFAULT_STORE}/:store`, needsContext, needsCustomer, (c) =>
    defaults(c).choose(conceptOf(c), c.req.param('store'))
      ? c.json({})
      : refuse(c, 400, 'STORE_NOT_FOUND', 'The shop has no such store'),
  );
}
