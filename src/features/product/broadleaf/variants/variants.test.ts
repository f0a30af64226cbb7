/*
 * Follows products from the catalogue through the choice of their options to the cart request and
 * the remaining stock. Most tests open a product with beginChoice, change it with choose, and then
 * compare what addItemRequestOf, isSizeMissing or stockOf read from the result. Choices are
 * replaced rather than changed, so a test can go on from an earlier one, such as the opened
 * product, after deriving others from it. The sizes of a colour are tested with small products
 * built by hand, where skus, order and prices can be set exactly.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import type { CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { catalogue, special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith, reword } from '@/testing/sandbox';
import { BrowseRepository } from '../BrowseRepository';
import type { CatalogueProduct, Choice, SelectionList, VariantRecord } from './CatalogueProduct';
import { getDefaultVariantChoice } from './defaultSelection';
import { needsNoChoice } from './loadChoice';
import { attributeOf, selectionEntry, variantOptionsOf } from './options';
import { priceRangeOf } from './priceRangeOf';
import { sizeChoicesOf } from './sizeChoices';
import { skuCodesOf } from './skus';
import { remainingStockOf } from './stockMap';
import {
  addItemRequestOf,
  beginChoice,
  choose,
  isSizeMissing,
  stockOf,
  type VariantChoice,
  valuesOffered,
} from './variantChoice';

beforeEach(() => {
  runAs();
  startStore();
});

/**
 * Callers take products by position, as in [card, lipstick], so the answer has to keep the order
 * of the ids.
 */
const load = async (...productIds: string[]) =>
  (await BrowseRepository.getProductList(productIds)) as CatalogueProduct[];

/** All possible choices, option by option. */
function* allChoices(choice: VariantChoice, at = 0): Generator<VariantChoice> {
  // The depth of the recursion is the index of the option. Options must be taken in their order,
  // because choose clears those that follow. An option that offers no value ends its branch
  // without yielding a choice.
  const option = variantOptionsOf(choice.productData)[at];
  if (!option) yield choice;
  else
    for (const value of valuesOffered(choice, option))
      yield* allChoices(choose(choice, option, value), at + 1);
}

/**
 * Gives the selections the shape of a variant's optionValues, such as { Color: '7', Size: 'M' },
 * so that the two can be compared directly.
 */
const valuesOf = (selections: SelectionList) =>
  Object.fromEntries(selections.map(selectionEntry).map(([attribute, choice]) => [attribute, choice?.value]));

test('the amounts of a gift card are read from its prices if the usual ones are missing', async () => {
  // Once defaultPrice is gone from the answer, sizeChoicesOf falls back to priceInfo.price for the
  // label.
  reword('"defaultPrice"', '"other"');
  const choice = beginChoice((await load(special.giftCard.id))[0]);
  const [, amount] = variantOptionsOf(choice.productData);
  expect(valuesOffered(choice, amount)[0].label).toBe('AED 50');
});

test('every possible choice is added to the cart as the variant with exactly those values', async () => {
  // With duplicates removed, one of two articles in the same size would not be offered, and the
  // comparison of all skus at the end would fail.
  configuration.change({ handleSizeDuplicationEnabled: false });
  const products = await load(...catalogue().products.map(({ id }) => id));
  const several = products.filter(({ variants = [] }) => variants.length > 1);
  // Guards against an empty or shrunken catalogue, with which the loop would pass without checking
  // much.
  expect(several.length).toBeGreaterThan(100);
  for (const product of several) {
    const reached = new Set<string>();
    for (const choice of allChoices(beginChoice(product, product.id))) {
      const request = addItemRequestOf(choice);
      expect(request).toMatchObject({ productId: product.id, quantity: 1 });
      expect(request?.selectedVariantData?.optionValues).toEqual(valuesOf(choice.selectedVariantOptions));
      reached.add(request?.sku ?? '');
    }
    // Works in both directions: each variant can be reached by some choice, and no choice leads to
    // an article outside the product.
    expect([...reached].sort()).toEqual(product.variants?.map(({ sku }) => sku).sort());
  }
});

test('a product opens with the pressed colour or article chosen, in a size that this colour has', async () => {
  const [product] = await load(special.missingPair.id);
  const [, sky] = special.missingPair.colours;
  // The four ids are a colour, an article, the product itself and an unknown one. The last two
  // must fall back to the first colour.
  for (const id of [sky.id, sky.skus[1].sku, special.missingPair.id, 'unheard-of']) {
    const { productVariant } = beginChoice(product, id);
    // An article's sku begins with the id of its colour, so this holds for the colour and for its
    // article.
    const isSky = id.startsWith(sky.id);
    expect(productVariant?.optionValues?.Color).toBe(isSky ? sky.id : special.missingPair.colours[0].id);
  }
  // An article's id settles the size as well, not just the colour.
  expect(beginChoice(product, sky.skus[1].sku).productVariant?.sku).toBe(sky.skus[1].sku);
});

test('a product without choices can be added though only the list of its articles names it', async () => {
  // Taking sku out of the product leaves skuList, whose first entry addItemRequestOf then uses.
  // The sku taken out serves as the expected value.
  const [{ sku, ...product }] = await load(special.standard.id);
  expect(addItemRequestOf(beginChoice(product))).toMatchObject({ productId: product.id, sku });
});

test('after a change of colour, the size must be chosen before the product can be added', async () => {
  const [product] = await load(special.coloursAndSizes.id);
  const [colours, sizes] = variantOptionsOf(product);
  const opened = beginChoice(product, special.coloursAndSizes.colours[0].id);
  const white = valuesOffered(opened, colours)[1];
  // choose keeps only the selections before the changed option, so the size with which the product
  // opened is gone.
  const recoloured = choose(opened, colours, white);
  expect([isSizeMissing(opened), isSizeMissing(recoloured)]).toEqual([false, true]);
  expect(addItemRequestOf(recoloured)).toBeUndefined();

  const medium = valuesOffered(recoloured, sizes)[2];
  const chosen = choose(recoloured, sizes, medium);
  expect(addItemRequestOf(chosen)?.sku).toBe(special.coloursAndSizes.colours[1].skus[2].sku);
  // Pressing the colour that is already chosen returns the same choice, so the size stays and both
  // selections remain.
  expect(choose(chosen, colours, white).selectedVariantOptions).toHaveLength(2);
});

test('the stock of a size, a colour or a product does not include what is in the cart', async () => {
  const [product] = await load(special.coloursAndSizes.id);
  const [navy] = special.coloursAndSizes.colours;
  const [small, , large] = navy.skus;
  const records = await BrowseRepository.getStockQuantity(skuCodesOf(product).join());
  // The large size has 10 pieces, of which 4 in the cart leave 6. The 99 of the small size exceed
  // its stock, so the result is held at 0.
  const stock = remainingStockOf(records, product, [
    { sku: large.sku, quantity: 4 },
    { sku: small.sku, quantity: 99 },
  ]);
  const [colours, sizes] = variantOptionsOf(product);
  const opened = beginChoice(product, navy.id);
  const inSize = (at: number) => stockOf(choose(opened, sizes, valuesOffered(opened, sizes)[at]), stock);
  expect([0, 1, 2, 4].map(inSize)).toEqual([0, 31, 6, 0]);
  const white = choose(opened, colours, valuesOffered(opened, colours)[1]);
  // No size is chosen after the change of colour, so the stock of all white sizes is added up, 115
  // pieces in total.
  expect(stockOf(white, stock)).toBe(18 + 22 + 40 + 27 + 8);
  // Without a stock map the answer is undefined rather than 0, so that unknown stock is not taken
  // for sold out.
  expect(stockOf(opened)).toBeUndefined();

  const [vase] = await load(special.standard.id);
  const ofVase = await BrowseRepository.getStockQuantity(skuCodesOf(vase).join());
  const inCart = [{ sku: vase.sku, quantity: 20 }];
  // The vase has no variants, so its stock is kept under its own sku: 24 pieces less the 20 in the
  // cart leave 4.
  expect(stockOf(beginChoice(vase), remainingStockOf(ofVase, vase, inCart))).toBe(4);

  // The set's scarcest member has 14 pieces, and each set needs two.
  const [bundle] = await load(special.bundle.id);
  // The codes are those of the members, while the resulting number of sets is filed under the sku
  // of the set itself.
  const ofMembers = await BrowseRepository.getStockQuantity(skuCodesOf(bundle).join());
  expect(stockOf(beginChoice(bundle), remainingStockOf(ofMembers, bundle))).toBe(7);
});

/**
 * The variant tested with this option has no optionValues. Navy still leads to it, because a sole
 * article matches a choice whose attribute it doesn't name.
 */
const colourOption = {
  id: 'C',
  type: 'VARIANT_DISTINGUISHING',
  attributeChoice: {
    attributeName: 'Color',
    allowedValues: [{ value: 'navy', label: 'Navy', displayOrder: 1 }],
  },
};

// Each row gives the fields of a product and the sku expected in the cart. Stock and cart may use
// different codes: the set with sku 70 draws its stock from article 7 but is added as 70. Its
// member is of type STANDARD, so memberSku takes the product's 7 and not the variant's 8.
test.each<[string, Omit<CatalogueProduct, 'id'>, string]>([
  ['has one variant without options', { variants: [{ id: 'V7', sku: '7' }] }, '7'],
  [
    'has one variant that does not name its colour',
    { options: [colourOption], variants: [{ id: 'V7', sku: '7' }] },
    '7',
  ],
  ['has no sku of its own', { skuList: ['7'] }, '7'],
  [
    'is a set whose members name both their article and their product',
    {
      sku: '70',
      productType: 'BUNDLE',
      includedProducts: [{ type: 'STANDARD', variant: { sku: '8' }, product: { sku: '7' } }],
    },
    '70',
  ],
  [
    'is a set that is described by its variants',
    { sku: '70', productType: 'BUNDLE', variants: [{ id: 'V7', sku: '7', optionValues: {} }] },
    '70',
  ],
])('a product is in stock and can be added when it %s', async (_, fields, sku) => {
  answerWith('api/catalog/', { products: [{ id: '1', ...fields }] });
  const [product] = await load('1');
  // Each code that the product asks for gets 3 pieces, so a total of 3 shows that the record was
  // found again and counted once.
  const stock = remainingStockOf(
    skuCodesOf(product).map((code) => ({ sku: code, stock: 3 })),
    product,
  );
  const choice = beginChoice(product);
  expect([stockOf(choice, stock), addItemRequestOf(choice)?.sku]).toEqual([3, sku]);
});

test('of several articles without a size, none is added unasked', async () => {
  const [product] = await load(special.coloursAndSizes.id);
  // Only the colour is kept. Several articles then match the chosen colour and nothing tells them
  // apart, so the choice stays incomplete. A single one would have been accepted without a size.
  const variants = product.variants?.map((variant) => ({
    ...variant,
    optionValues: { Color: variant.optionValues?.Color ?? '' },
  }));
  const choice = beginChoice({ ...product, variants });
  expect([isSizeMissing(choice), addItemRequestOf(choice)]).toEqual([true, undefined]);
});

test('a product that is left in one colour is never added in place of another', async () => {
  const [product] = await load(special.coloursAndSizes.id);
  // The one variant left belongs to the first colour. Opened with the second, the product finds no
  // match, because the leniency towards a sole article covers only values that it doesn't name,
  // not ones that differ.
  const [variant] = product.variants ?? [];
  const outcomes = special.coloursAndSizes.colours.slice(0, 2).map(({ id }) => {
    const choice = beginChoice({ ...product, variants: [variant] }, id);
    return [addItemRequestOf(choice)?.sku, needsNoChoice(choice)];
  });
  expect(outcomes).toEqual([
    [variant.sku, true],
    [undefined, false],
  ]);
});

test('gift cards are chosen by theme and amount, lipsticks by shade alone', async () => {
  const [card, lipstick] = await load(special.giftCard.id, special.beautyShades.id);
  const [, amounts] = variantOptionsOf(card);
  // A theme as the first option switches sizeChoicesOf to amounts, so the labels are made of
  // currency and amount.
  expect(valuesOffered(beginChoice(card), amounts).map(({ label }) => label)).toEqual([
    'AED 50',
    'AED 100',
    'AED 250',
    'AED 500',
  ]);
  const [, rose] = special.beautyShades.colours;
  // The value of a shade is also the sku of its article, so the same id is expected as the choice
  // and in the request.
  expect(addItemRequestOf(beginChoice(lipstick, rose.id))?.sku).toBe(rose.id);
});

describe('sizes of a colour', () => {
  const variant = (sku: string, Size: string, Color = '7'): VariantRecord => ({
    id: `V${sku}`,
    sku,
    optionValues: { Color, Size },
  });
  // Both options get the same allowed values, so colours such as '7' are not among them and have
  // to be chosen explicitly. The upper-case type matters for the Size option:
  // getDefaultVariantChoice looks for the cheapest article only when it is 'SIZE'. The position in
  // the list becomes the displayOrder.
  const withSizes = (...sizes: string[]): CatalogueProduct => ({
    id: '1',
    options: ['Color', 'Size'].map((attributeName) => ({
      id: attributeName,
      type: 'VARIANT_DISTINGUISHING',
      attributeChoice: {
        attributeName,
        type: attributeName.toUpperCase(),
        allowedValues: sizes.map((value, displayOrder) => ({ value, label: value, displayOrder })),
      },
    })),
  });
  // Leaving out skusInStock passes no stock function at all, which means unknown stock; an empty
  // list means that everything is sold out.
  const sizesOf = (product: CatalogueProduct, variants: VariantRecord[], skusInStock?: string[]) =>
    sizeChoicesOf(
      product.options![1],
      variants,
      false,
      skusInStock && ((sku = '') => skusInStock.includes(sku)),
    );
  const skus = (choices: Choice[]) => choices.map(({ sku }) => sku);
  const labels = (choices: Choice[]) => choices.map(({ label }) => label);

  // The higher number counts as the newer article, and it comes first here. With unknown stock the
  // first one stays, 1002. Otherwise the older 1001 is offered for as long as it is in stock, even
  // if both are, and 1002 takes over when it is not.
  const doubled = [variant('1002', 'M'), variant('1001', 'M')];
  test.each([
    ['the stock is unknown', undefined, '1002'],
    ['one is in stock', ['1001'], '1001'],
    ['none is in stock', [], '1002'],
    ['both are in stock', ['1001', '1002'], '1001'],
  ])('only one of two articles in the same size is offered when %s', (_, skusInStock, expected) => {
    expect(skus(sizesOf(withSizes('M'), doubled, skusInStock))).toEqual([expected]);
  });

  // With duplicates removed, the sizes pass through the keys of a record: 38 and 40 move to the
  // front in rising order, XL follows, and the empty size is dropped. Without removal the order of
  // the option stays and the empty size is kept.
  test.each([
    [true, ['S', 'M', 'L'], ['S', 'M', 'L']],
    [true, ['40', 'XL', '38', ''], ['38', '40', 'XL']],
    [false, ['40', 'XL', '38', ''], ['40', 'XL', '38', '']],
  ])('with duplicates removed (%s), the sizes %j are shown as %j', (isEnabled, sizes, expected) => {
    configuration.change({ handleSizeDuplicationEnabled: isEnabled });
    // The variants are reversed so that the expected order can only come from displayOrder, not
    // from the order in which they arrive.
    const variants = sizes.map((size, at) => variant(String(at), size)).reverse();
    expect(labels(sizesOf(withSizes(...sizes), variants))).toEqual(expected);
  });

  test('when its article is not given, a size is only bought in the chosen colour', () => {
    const product = { ...withSizes('M', 'L'), variants: [variant('1', 'M'), variant('2', 'L', '8')] };
    const [colours, sizes] = variantOptionsOf(product);
    const choiceOf = (value: string) => ({ value, label: value, displayOrder: 0 });
    const inColour = choose(beginChoice(product), colours, choiceOf('7'));
    // A given sku decides alone: article 2 is found although its colour is 8 and not the chosen 7.
    expect(addItemRequestOf(choose(inColour, sizes, { ...choiceOf('L'), sku: '2' }))?.sku).toBe('2');
    // Without a sku, all chosen values must match, and no variant has both colour 7 and size L.
    expect(addItemRequestOf(choose(inColour, sizes, choiceOf('L')))).toBeUndefined();
  });

  test.each([true, false])('a colour without sizes needs none (duplicates removed: %s)', (isEnabled) => {
    configuration.change({ handleSizeDuplicationEnabled: isEnabled });
    const variants = [
      variant('1', 'M'),
      variant('2', 'L'),
      { id: 'V3', sku: '3', optionValues: { Color: '8' } },
    ];
    const product = { ...withSizes('M', 'L'), variants };
    const [colours, sizes] = variantOptionsOf(product);
    // Colour 8 has a single article, and this one names no size. That makes the choice complete
    // although the Size option is still open, so article 3 can be added at once.
    const choice = choose(beginChoice(product), colours, { value: '8', label: 'Sky', displayOrder: 0 });
    expect(valuesOffered(choice, sizes)).toEqual([]);
    expect([isSizeMissing(choice), addItemRequestOf(choice)?.sku]).toEqual([false, '3']);
  });

  test('a pressed colour is chosen in its cheapest size', () => {
    const product = withSizes('S', 'M', 'L');
    const withPrice = (sku: string, Size: string, amount: number) => ({
      ...variant(sku, Size, '7001'),
      priceInfo: { price: { amount, currency: 'AED' } },
    });
    // M and L both cost 20. Sorting keeps the order of equal prices, so M, which comes first, is
    // chosen.
    const variants = [withPrice('1', 'S', 30), withPrice('2', 'M', 20), withPrice('3', 'L', 20)];
    const size = variantOptionsOf(product)[1];
    expect(attributeOf(size)).toBe('Size');
    expect(getDefaultVariantChoice(size, '7001', variants)?.value).toBe('M');
  });
});

// Prices of 0 are left out before the lowest and highest are compared, so [0, 25] has only one
// price and gives no range. The expected texts have a no-break space between currency and amount.
test.each<[string, CountryCode, number[], boolean, string?]>([
  ['none when they are equal', 'ae', [10, 10], false],
  ['none when one is free', 'ae', [0, 25], false],
  ['from the lowest to the highest', 'ae', [25, 10], false, 'AED\u00a010 - 25'],
  ['of those that have a price', 'ae', [0, 25, 10], false, 'AED\u00a010 - 25'],
  ['the other way round in Arabic', 'ae', [25, 10], true, 'AED\u00a025 - 10'],
  ['with all decimals of the currency', 'kw', [32.9, 17.75], false, 'KWD\u00a017.750 - 32.900'],
])('the price range of sizes: %s', async (_, country, amounts, isRTL, range) => {
  runAs({ isRTL });
  // Country and reading direction are set before I18nService starts, and the range is read only
  // after both calls have finished.
  await LocaleService.setLocale({ country });
  await I18nService.init();
  // The currency stays AED even in the row for Kuwait. priceRangeOf passes on amounts alone, so
  // the KWD and its three decimals don't come from the price.
  const price = (amount: number) => ({ amount, currency: 'AED' });
  const variantsOfFirstOption = amounts.map((amount) => ({
    id: '',
    priceInfo: { price: price(amount) },
    defaultPrice: price(25),
  }));
  // A chosen variant would suppress the range, so productVariant is left undefined.
  expect(priceRangeOf({ productVariant: undefined, variantsOfFirstOption })).toBe(range);
});
