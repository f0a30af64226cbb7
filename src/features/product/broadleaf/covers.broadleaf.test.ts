/*
 * Checks which of a product's options `coversFor` takes as warranties and which as care plans, in
 * what order and at what price. `option` builds the catalogue records, and `choiceKeys` reduces
 * the resulting covers to their keys, so one comparison shows both the selection and its order.
 */
import { expect, test } from 'vitest';
import { type CoverKind, coversFor } from './covers';

/**
 * `choice` is spread last, so a case can replace the key, price or product, or add `variantIds`.
 */
const option = (label: string, id: string, amount: number, choice: object = {}) => ({
  id,
  label,
  type: 'ITEM_CHOICE',
  itemChoice: {
    choiceKey: `key ${id}`,
    specificItemChoice: { product: { id, sku: `sku ${id}`, name: id } },
    priceInfo: { price: { amount, currency: 'AED' } },
    ...choice,
  },
});
const choiceKeys = (options: object[], kind: CoverKind, variantId?: string) =>
  coversFor({ id: '1', options: options as [] }, kind, variantId).map(({ choiceKey }) => choiceKey);

// "Protection" and "Plus" contain no known word, so position decides: the first is the warranty
// although the second is cheaper. "تمديد الضمان" has no known word either and is found only
// because "Shop Care" is already the care plan.
test.each<[string, object[], extended: string[], care: string[]]>([
  [
    'by their names, the cheapest first',
    [
      option('Extended 4 years', 'b', 249),
      option('Extended 2 years', 'a', 149),
      option('Shop Care', 'c', 99),
    ],
    ['key a', 'key b'],
    ['key c'],
  ],
  [
    'in Arabic',
    [option('ضمان ممتد', 'a', 149), option('ضمان ممتد', 'b', 249), option('عناية فولتاري', 'c', 99)],
    ['key a', 'key b'],
    ['key c'],
  ],
  ['by their order', [option('Protection', 'a', 5), option('Plus', 'b', 4)], ['key a'], ['key b']],
  [
    'by the other one’s name',
    [option('Shop Care', 'a', 5), option('تمديد الضمان', 'b', 4)],
    ['key b'],
    ['key a'],
  ],
  ['a single one, which is a warranty', [option('Protection', 'a', 5)], ['key a'], []],
  ['only a care plan', [option('Care', 'a', 5)], [], ['key a']],
  ['none without a key', [option('Extended', 'a', 5, { choiceKey: '' })], [], []],
  ['none that would seem free', [option('Extended', 'a', 5, { priceInfo: undefined })], [], []],
  ['none', [{ id: 'c', type: 'VARIANT_DISTINGUISHING' }], [], []],
])('finds the extended warranties and care plans of a product: %s', (_, options, extended, care) => {
  expect([choiceKeys(options, 'extended'), choiceKeys(options, 'care')]).toEqual([extended, care]);
});

// An option without `variantIds` is offered for both variants; the one limited to V2 disappears
// for V1.
test('offers only what is sold with the chosen variant', () => {
  const options = [option('Extended', 'a', 5), option('Extended', 'b', 9, { variantIds: ['V2'] })];
  expect(choiceKeys(options, 'extended', 'V1')).toEqual(['key a']);
  expect(choiceKeys(options, 'extended', 'V2')).toEqual(['key a', 'key b']);
});

// The explicit undefined removes the option's own price of 5, so the 149 in the product's record
// counts.
test('a cover without a price of its own for this product costs what it costs elsewhere', () => {
  const product = { id: 'a', sku: 'a', priceInfo: { price: { amount: 149, currency: 'KWD' } } };
  const choice = { priceInfo: undefined, specificItemChoice: { product } };
  const options: object[] = [option('Extended', 'a', 5, choice)];
  expect(coversFor({ id: '1', options: options as [] }, 'extended')).toMatchObject([{ price: 149 }]);
});
