/*
 * Registers the routes for the catalogue, stock, offers, loyalty earnings and delivery estimates.
 * A handler reads its parameters, looks up products or articles, and in many cases passes them
 * with the Shop from shopOf to builders in the neighbouring modules. shopOf throws a Refusal when
 * the price context names no shop, so handlers that call it depend on that header, while the
 * others answer without it. Stock and the choice between two answer forms come from c.var.world,
 * which has to be set before they run.
 */
import type { Context, Hono } from 'hono';
import { catalogue, find, findCategory, findProduct } from '../../catalogue/catalogue';
import { areaIn } from '../../delivery/areas';
import { minutesToCutoff, promiseBy } from '../../delivery/promise';
import { productEarnings } from '../../loyalty/productEarnings';
import { pictureName } from '../../pictures/pictureName';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { stockOf, warehousesOf } from '../../stock/stock';
import { shopperOf } from '../caller';
import type { PictureAddress } from '../search/hits';
import { picturesOf } from '../search/pictureAddress';
import { facetMapping } from '../sizeFacets';
import { storeInventory } from '../storeInventory';
import { priceContextOf } from './priceContext';
import { featuresOf, lineMessagesOf, messagesOf } from './productsFacts';
import { productRecord, referenceList } from './productsRecord';
import { ownSku, type Shop } from './productsShop';
import { refuse } from './refuse';

/**
 * An absent or empty parameter gives no codes, since splitting "" yields one empty string that the
 * filter drops. "12,,34" gives 12 and 34; spaces stay part of a code.
 */
const listOf = (text = ''): string[] => text.split(',').filter(Boolean);

const shopOf = (c: Context<SandboxEnv>): Shop => ({
  ...priceContextOf(c),
  address: picturesOf(c.req.url),
  isSecondForm: inSecondForm(c.var.world),
});

/** Tiles that lead on from a department, where the merchandisers have made some. */
function visualNavigation(address: PictureAddress) {
  const departments = [...catalogue().categories.values()].filter(
    ({ parent, children }) => !parent && children.length,
  );
  return Object.fromEntries(
    departments.map(({ code, children }) => [
      code,
      {
        // The beauty department shows its products without these tiles.
        display: !code.endsWith('beauty'),
        'visual-nav': children.flatMap((id, position) => {
          const category = findCategory(id);
          const [product] = category?.products ?? [];
          // A tile needs a product for its picture, so a category without products gets none. Its
          // place still counts: if the second of three children is empty, the tiles have positions
          // 1 and 3.
          if (!category || !product) return [];
          const img = address(pictureName(product, product.colours[0]), 120, 120);
          // The last one waits for its translation.
          const title = position === children.length - 1 ? { en: category.name.en } : category.name;
          return [{ cid: id, title, position: position + 1, img, link: `/c/${id}` }];
        }),
      },
    ]),
  );
}

/** The catalogue: products, their additions, and their stock. */
export function productRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/catalog/categories/size-facet-mappings', (c) =>
    c.json(facetMapping(c.req.query('categoryCode') ?? '')),
  );
  app.get('/api/catalog/categories/merchandisable', (c) => c.json(visualNavigation(picturesOf(c.req.url))));

  app.get('/api/catalog/categories/:code/info', (c) => {
    const category = findCategory(c.req.param('code'));
    // Comes before shopOf, so an unknown code gives 404 even when the price context is missing. A
    // category marked withoutRecord is answered as if it did not exist.
    if (!category || category.withoutRecord) return refuse(c, 404, 'CATEGORY_NOT_FOUND');
    const { name, imageFormat, flexibleWidth, threeColumns } = category;
    return c.json({
      name: name[shopOf(c).language],
      imageFormat,
      flexiblePlpWidth: flexibleWidth,
      is3X3: threeColumns,
    });
  });

  app.get('/api/catalog/products', (c) => {
    const shop = shopOf(c);
    const { productSkus, productIds } = c.req.query();
    // The Set lists a product once when several codes lead to the same object, at the place of the
    // first code.
    const products = new Set(
      listOf(productSkus ?? productIds).flatMap((code) => {
        const product = findProduct(code);
        // With productIds, any code that finds a product will do. With productSkus, the product's
        // id counts only if it is also its ownSku: for a STANDARD product with id P1 and article
        // 501, P1 is dropped. The comparison with product?.id has to come first, because ownSku
        // would throw for a code that finds nothing.
        const isMeant = productSkus === undefined || code !== product?.id || code === ownSku(product);
        return product && isMeant ? product : [];
      }),
    );
    return c.json({ products: [...products].map((product) => productRecord(product, shop)) });
  });

  /** Finds an article by any of its numbers, such as that on a label. */
  app.get('/api/catalog/products/basic', (c) => {
    const article = find(c.req.query('skuCode') ?? '');
    const { sku } = article?.sku ?? {};
    return c.json(sku ? [{ skuCode: sku }] : []);
  });

  app.get('/api/catalog/products/:sku/references', (c) => {
    const product = findProduct(c.req.param('sku'));
    if (!product) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    const data = referenceList(product);
    return c.json(inSecondForm(c.var.world) ? data : { data });
  });

  app.get('/api/loyalty/products/:sku/earnings', (c) => {
    const { country } = shopOf(c);
    const article = find(c.req.param('sku'));
    if (!article) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    return c.json(
      productEarnings(article, country, shopperOf(c)).map((earned) => ({
        tierName: earned.tier,
        basePoints: earned.base,
        bonusPoints: earned.bonus,
        totalPoints: earned.points,
        bonusPercent: earned.percent,
        cbccPointsForUser: 0,
      })),
    );
  });

  app.get('/api/catalog/products/:sku/features', (c) => {
    const product = findProduct(c.req.param('sku'));
    if (!product) return refuse(c, 404, 'PRODUCT_NOT_FOUND');
    return c.json(featuresOf(product, shopOf(c)));
  });

  app.get('/api/catalog/free-gifts/:sku', (c) => {
    const skuCode = c.req.param('sku');
    // An unknown product gives an empty list here and not a 404, because the optional chain stops
    // before filter.
    const gifts = findProduct(skuCode)?.references.filter(({ kind }) => kind === 'FREE_GIFT') ?? [];
    return c.json(
      gifts.flatMap(({ products }) => products.map((freeProduct) => ({ freeProduct, freeVariant: '' }))),
    );
  });

  app.post('/api/offers/marketing-messages', async (c) => {
    // The messages follow this header, and its language replaces that of the price context below.
    // "ar-KW,en" gives Arabic; "en,ar" and a missing header give English.
    const language = /^ar\b/.test(c.req.header('accept-language') ?? '') ? 'ar' : 'en';
    const shop: Shop = { ...shopOf(c), language };
    const { productIds = [] } = await c.req.json<{ productIds?: string[] }>();
    const products = productIds.flatMap((id) => findProduct(id) ?? []);
    return c.json({
      productDetailMessages: Object.fromEntries(
        products.map((product) => [ownSku(product), messagesOf(product, shop)]),
      ),
      cartItemMessages: Object.fromEntries(
        products.flatMap((product) =>
          product.colours.flatMap(({ skus }) => skus).map(({ sku }) => [sku, lineMessagesOf(product, shop)]),
        ),
      ),
    });
  });

  // Answers come in the reverse order of the codes, so a caller has to match them by skuCode.
  // Without skuFieldType SKU_CODE the list is empty.
  app.get('/api/inventory/stock', (c) =>
    c.json(
      listOf(c.req.query('skuFieldType') === 'SKU_CODE' ? c.req.query('skuFieldReferences') : '')
        .reverse()
        .flatMap((skuCode) => {
          const warehouse = c.req.query('warehouse') ?? '';
          const sku = find(skuCode)?.sku;
          if (!sku) return [];
          // A count of 0 in the named warehouse stands, since ?? passes over only null and
          // undefined. stockOf steps in when that warehouse has no entry.
          const stock = warehousesOf(c.var.world, sku.sku)[warehouse] ?? stockOf(c.var.world, sku.sku);
          // Repeats the code as it was asked, which may differ from sku.sku when find knows the
          // article by another number.
          const skuRef = { skuCode };
          return [inSecondForm(c.var.world) ? { skuRef, stock } : { skurefrence: { skuCode }, stock }];
        }),
    ),
  );

  app.get('/api/delivery/areas/:area/estimate', (c) => {
    const { country, language } = shopOf(c);
    const area = areaIn(country, c.req.param('area'));
    const by = c.req.query('vendorType') === 'DROPSHIP' ? 'vendor' : 'courier';
    const { message, date, isToday } = promiseBy(by, language, area);
    // ffsDelivery is undefined unless the promise is for today, and JSON then leaves the key out.
    return c.json({
      deliveryEstimateMessage: message,
      formattedDeliveryDate: date,
      remainingCutoffTimeInMinutes: minutesToCutoff(),
      ffsDelivery: isToday ? message : undefined,
    });
  });

  // Unlike the stock route, this keeps a row for each code, even one that finds no product; such a
  // row depends on stockOf alone. A discontinued product is unavailable even while stock remains.
  app.get('/api/inventory/availability', (c) =>
    c.json(
      listOf(c.req.query('skus'))
        .reverse()
        .map((skuCode) => ({
          skuCode,
          available: stockOf(c.var.world, skuCode) > 0 && !findProduct(skuCode)?.discontinued,
        })),
    ),
  );

  app.post('/api/inventory/shop-sku-inventory/store/stock-availability', async (c) => {
    const { rmsStoreCode = '', lines = [] } = await c.req.json<{
      rmsStoreCode?: string;
      lines?: { refId?: string; skuCodes?: string[] }[];
    }>();
    // A line without skuCodes is kept with an empty list, so its refId still reaches
    // storeInventory.
    const requestedLines = lines.map(({ refId, skuCodes = [] }) => ({ refId, codes: skuCodes }));
    return c.json(storeInventory(c.var.world, rmsStoreCode, requestedLines));
  });
}
