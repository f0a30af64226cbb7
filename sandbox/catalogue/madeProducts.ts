/**
 * Five thousand products for scrolling, opening and buying. Each copies an ordinary product under its own number, and
 * belongs to one category only, so that others don't slow down.
 */
import { barcodeOf } from './barcodeOf';
import { catalogue, type Found } from './catalogue';
import { specialCategory } from './categories';
import { concepts } from './concepts';
import type { Product } from './types';

const COUNT = 5000;
const FIRST = 1_000_000;
const PIECES = 20;

const NUMBER = /^(100[0-4]\d{3})(?:00|10|1001)$/;

const rangeOf = (): Product[] =>
  catalogue().products.filter(
    ({ concept, item, discontinued, colours }) =>
      concept === 'zento' && item === 'product' && !discontinued && colours[0].media.length > 0,
  );

function make(model: Product, at: number): Product {
  const number = FIRST + at;
  const colour = model.colours[at % model.colours.length];
  const sku = `${number}1001`;
  return {
    ...model,
    id: `${number}00`,
    type: 'STANDARD',
    choices: [],
    name: { en: `${model.name.en} No. ${at + 1}`, ar: `${model.name.ar} رقم ${at + 1}` },
    categories: specialCategory.fiveThousand
      .split('-')
      .map((_, step, steps) => steps.slice(0, step + 1).join('-')),
    countries: concepts.zento.countries,
    colours: [{ ...colour, id: `${number}10`, skus: [{ sku, barcode: barcodeOf(sku), stock: PIECES }] }],
    references: [],
    reviews: [],
    offers: [],
    flashSale: undefined,
    package: undefined,
  };
}

let cachedProducts: Product[] | undefined;

export function madeProducts(): Product[] {
  if (cachedProducts) return cachedProducts;
  const range = rangeOf();
  cachedProducts = Array.from({ length: COUNT }, (_, at) => make(range[at % range.length], at));
  return cachedProducts;
}

export const isMadeCode = (code: string): boolean => NUMBER.test(code);

export function findMade(code: string): Found | undefined {
  const number = NUMBER.exec(code)?.[1];
  const product = number && madeProducts()[Number(number) - FIRST];
  if (!product) return undefined;
  const [colour] = product.colours;
  return { product, colour, sku: colour.skus[0] };
}
