/*
 * Checks that the sandbox's catalogue data is consistent in itself and that each named special
 * product or category really has the peculiarity the other tests rely on. The catalogue is built
 * once at the top, and the checks read that one shared result without changing it, so their order
 * doesn't matter. Lookups go through find and its relatives, which join the products to their
 * numbers, barcodes and Hybris codes. The last group compares shoppers, areas, stores and
 * warehouses, which refer to each other by plain codes that the compiler can't check.
 */
import { describe, expect, it, vi } from 'vitest';
import { parsePictureName } from '../pictures/parsePictureName';
import { catalogue, find, findProduct, hybrisCode, productsIn, special } from './catalogue';
import { specialCategory } from './categories';
import { countries } from './countries';
import { findArea, regions, specialStore, stores, warehouseCodes } from './places';
import { everybody, shoppers } from './shoppers';
import { unknownCode } from './special';
import type { Product, Text } from './types';

const { products, categories } = catalogue();
/**
 * Keeps the order of colours and, within them, of articles. The checks by index below depend on
 * it: stockOf(p)[0] is the first article of the first colour.
 */
const skus = (product: Product) => product.colours.flatMap((colour) => colour.skus);
const stockOf = (product: Product) => skus(product).map(({ stock }) => stock);

describe('the catalogue', () => {
  it('has the same products on every run', async () => {
    // Without the reset, the import would return the module already loaded, with its stored
    // catalogue, and the comparison would hold trivially. After it, the module is evaluated afresh
    // and builds a second time.
    vi.resetModules();
    const again = await import('./catalogue');
    expect(JSON.stringify(again.catalogue().products)).toBe(JSON.stringify(products));
  });

  it('gives every product a price in each of its countries, reduced by exactly the announced percentage', () => {
    // Articles may carry prices of their own, as gift cards do, so these go through the same
    // checks as the product's prices.
    for (const product of products)
      for (const country of product.countries)
        for (const { now, was, employee } of [
          product.prices,
          ...skus(product).flatMap(({ prices }) => prices ?? []),
        ].map((prices) => prices[country])) {
          const about = `${product.name.en} in ${country}`;
          if (product !== special.priceZero) expect(now, about).toBeGreaterThan(0);
          // A price of 0 can't be undercut, so the limit becomes 1 there and an employee price of
          // 0 passes.
          expect(employee, about).toBeLessThan(now || 1);
          // Rounding to the country's decimals must change nothing: with two decimals 49.5
          // survives as 49.50, while 49.505 would fail.
          for (const label of [now, was, employee])
            expect(Number(label.toFixed(countries[country].decimals)), about).toBe(label);
          // A former price of 0 means no reduction. For 1299 reduced to 1099 the share is 0.154,
          // so the product must announce 15.
          if (was) expect(Math.round((1 - now / was) * 100), about).toBe(product.discount);
        }
  });

  it('finds every article by its number and barcode, products and colours by their Hybris code, and no number twice', () => {
    // One set for all products, so that a number repeated in another product is noticed too.
    const checkedCodes = new Set<string>();
    for (const product of products) {
      // Here find has to strip the store's prefix again. The comparison is by identity: an equal
      // copy wouldn't do.
      expect(findProduct(hybrisCode(product, product.id))).toBe(product);
      for (const colour of product.colours) {
        // The suffix for plus sizes stands at the end because find removes letters from the start
        // of a code only.
        expect(colour.id).toMatch(/^\d+(EXTD)?$/);
        expect(find(hybrisCode(product, colour.id))?.colour).toBe(colour);
        for (const sku of colour.skus) {
          expect(find(sku.sku)?.sku).toBe(sku);
          expect(find(sku.barcode)?.sku).toBe(sku);
          expect(checkedCodes.has(sku.sku)).toBe(false);
          checkedCodes.add(sku.sku);
        }
      }
    }
    expect(find(unknownCode)).toBeUndefined();
  });

  it('has every text in English and Arabic', () => {
    const said: Text[] = [
      ...products.flatMap((p) => [p.name, p.typeName, p.description, ...p.highlights]),
      ...regions.map((r) => r.name),
    ];
    for (const category of categories.values()) said.push(category.name);
    for (const { en, ar } of said) {
      // The word "undefined" in a text betrays a template filled with a missing value. Arabic
      // texts need just one Arabic letter, so Latin names may appear in them.
      expect(en).not.toMatch(/[؀-ۿ]|undefined/);
      expect(ar, en).toMatch(/[؀-ۿ]/);
    }
  });

  it('names only pictures that can be drawn', () => {
    for (const { colours } of products)
      for (const { media } of colours)
        for (const { picture } of media) expect(parsePictureName(picture), picture).toBeDefined();
  });

  it('refers only to existing products, except for one that is missing on purpose', () => {
    const named = products.flatMap((p) => [
      ...p.references.flatMap((r) => r.products),
      ...(p.package?.parts ?? []).map((part) => part.product),
    ]);
    // Repeated ids stay in the list, so the unknown code must be named exactly once among all
    // references and package parts.
    expect(named.filter((id) => !findProduct(id))).toEqual([unknownCode]);
  });
});

describe('a special product has the peculiarity in its name:', () => {
  // The key type rejects a name that isn't a special product, but a special product without a row
  // here goes unnoticed. Add a row along with each new one.
  const is: [keyof typeof special, (product: Product) => boolean][] = [
    ['standard', (p) => p.type === 'STANDARD' && p.choices.length === 0],
    ['oneSize', (p) => skus(p).every(({ size }) => size?.system === 'one')],
    ['coloursOnly', (p) => p.colours.length === 3 && p.choices.join() === 'Color'],
    [
      'coloursAndSizes',
      (p) =>
        p.colours.length === 3 &&
        stockOf(p).includes(10) &&
        stockOf(p).includes(9) &&
        p.colours[2].skus.every((s) => !s.stock),
    ],
    ['manyColours', (p) => p.colours.length === 6],
    ['missingPair', (p) => p.colours[0].skus.length === 3 && p.colours[1].skus.length === 2],
    ['firstVariantSoldOut', (p) => stockOf(p)[0] === 0 && stockOf(p)[1] > 0],
    ['doubledSize', (p) => skus(p).filter(({ size }) => size?.code === '40').length === 2],
    ['soldOut', (p) => stockOf(p).every((stock) => stock === 0)],
    [
      'plusSize',
      (p) =>
        p.colours.every(({ id }) => id.endsWith('EXTD')) &&
        p.references[0].products[0] === special.regularSize.id,
    ],
    ['beautyShades', (p) => p.colours.every(({ id, skus: [only] }) => only.sku === id && !only.size)],
    ['priceZero', (p) => p.prices.ae.now === 0],
    ['thousands', (p) => p.prices.ae.was === 1299 && p.prices.ae.now === 1099],
    ['employeePrice', (p) => p.prices.kw.employee > 0],
    ['flashSale', (p) => p.flashSale?.remaining === 2 && p.flashSale.endsInHours > 0],
    ['badgesInEveryCorner', (p) => new Set(p.badges.map(({ corner }) => corner)).size === 4],
    ['videoFirst', (p) => p.colours[0].media[0].type === 'video'],
    ['noReviews', (p) => p.rating.count === 0 && p.reviews.length === 0],
    ['twelveReviews', (p) => p.reviews.length === 12],
    [
      'largeItemTwoWarehouses',
      (p) => p.delivery.largeItem && skus(p)[0].warehouses?.RUH1 === 8 && skus(p)[0].warehouses?.JED1 === 0,
    ],
    ['giftCard', (p) => p.item === 'egiftcard' && p.delivery.virtual && skus(p)[2].prices?.ae.now === 250],
    ['bundle', (p) => p.type === 'BUNDLE' && p.package?.sumsUp === true],
    ['packageOnly', (p) => p.soldInParts && p.package!.parts.length === 3],
    [
      'crossSelling',
      (p) => productsIn(p.offers[0].category!).length === 8 && productsIn(p.offers[0].category!).includes(p),
    ],
    ['crossSellingEmpty', (p) => productsIn(p.offers[0].category!).length === 0],
    ['completeTheLook', (p) => p.references[0].products.length === 6],
    ['householdPriceRange', (p) => new Set(skus(p).map(({ prices }) => prices?.ae.now)).size === 3],
  ];
  // Each pair becomes a test of its own, titled with the product's name, so a failure tells which
  // product lost its peculiarity.
  it.each(is)('%s', (name, holds) => expect(holds(special[name])).toBe(true));
});

describe('categories', () => {
  it('have one price or ten different ones where their name says so', () => {
    // Counts distinct prices in the Emirates. An empty or unknown category gives 0 and so fails
    // both expectations.
    const labels = (code: string) => new Set(productsIn(code).map(({ prices }) => prices.ae.now));
    expect(labels(specialCategory.onePrice).size).toBe(1);
    expect(labels(specialCategory.tenClosePrices).size).toBe(10);
  });
});

describe('places and people', () => {
  it('no two shoppers have the same id, e-mail address or mobile number', () => {
    // All facts share one list, so none may equal another of whatever kind. The country goes
    // before the mobile number, which lets two countries use the same digits; shoppers without a
    // number add nothing.
    const facts = everybody.flatMap(({ id, email, country, mobile: { number } }) => [
      id,
      email,
      ...(number ? [country + number] : []),
    ]);
    expect(new Set(facts).size).toBe(facts.length);
    // An area that findArea doesn't know yields undefined, which fails just like one in the wrong
    // country.
    for (const { addresses, country } of everybody)
      for (const { area } of addresses) if (area) expect(findArea(area)?.country).toBe(country);
  });

  it('addresses, stores and warehouses refer to each other correctly', () => {
    const areas = new Set(regions.flatMap((region) => region.areas.map(({ code }) => code)));
    for (const { addresses, country } of Object.values(shoppers))
      for (const { area, storeCode } of addresses) {
        // An empty area is allowed for an address, and likewise an empty warehouse for a region
        // below.
        expect(area === '' || areas.has(area)).toBe(true);
        // Both country and code must match: a store with the same code in another country doesn't
        // count.
        if (storeCode)
          expect(stores.some((store) => store.country === country && store.storeCode === storeCode)).toBe(
            true,
          );
      }
    for (const { warehouse } of regions)
      expect(warehouse === '' || warehouseCodes.includes(warehouse)).toBe(true);
    for (const { flagship, samePlace, warehouse, closed } of Object.values(specialStore)) {
      expect(samePlace.latitude).toBe(flagship.latitude);
      expect([warehouse.isWarehouse, closed.closed]).toEqual([true, true]);
    }
    expect(new Set(stores.map(({ locationNumber }) => locationNumber)).size).toBe(stores.length);
  });
});
