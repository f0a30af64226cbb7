/*
 * Builds the size guide of a product as a piece of HTML. The code leads to a product, the first
 * item of its first colour to a size system, and that system to its sizes and measures. These are
 * put together as columns and turned into table rows at the end.
 */
import { catalogue } from '../catalogue/catalogue';
import { sizesOf } from '../catalogue/sizes';
import type { Language, SizeSystem } from '../catalogue/types';
import { pictureName } from '../pictures/pictureName';

type Words = [en: string, ar: string];

const CHEST: Words = ['Chest (cm)', 'الصدر (سم)'];
const WAIST: Words = ['Waist (cm)', 'الخصر (سم)'];
const HEIGHT: Words = ['Height (cm)', 'الطول (سم)'];
/**
 * Foot lengths are worked out from the shoe size: for 40, 40 × 20 / 3 − 15 is about 251.7, rounded
 * to 252 and divided by 10 to give 25.2.
 */
const FOOT: Words = ['Foot length (cm)', 'طول القدم (سم)'];

/** Columns of each guide: the name of a measure, and its value for every size. */
const guides: Partial<Record<SizeSystem, [...Words, ...number[]][]>> = {
  alpha: [
    [...CHEST, 82, 86, 90, 96, 102, 108],
    [...WAIST, 62, 66, 70, 76, 82, 88],
  ],
  european: [[...WAIST, 62, 66, 70, 76, 82, 88, 94]],
  waist: [[...WAIST, 71, 76, 81, 86, 91, 97]],
  years: [[...HEIGHT, 98, 104, 110, 116, 128, 140, 152]],
  months: [[...HEIGHT, 62, 68, 74, 80, 86, 92]],
  shoe: [[...FOOT, ...sizesOf('shoe').map(({ code }) => Math.round((Number(code) * 20) / 3 - 15) / 10)]],
};

/** The size guide for the code in a product: a picture and a table. `url` is the call's own address. */
export function sizeGuide(code: string, language: Language, url: string): string | undefined {
  const product = catalogue().products.find((each) => each.sizeGuide === code);
  const system = product?.colours[0].skus[0].size?.system;
  // Covers an unknown code as well as a product whose first item has no size.
  if (!system) return undefined;
  const picture = `//${new URL(url).host}/svc/images/${pictureName(product, product.colours[0])}?w=500&amp;h=400`;
  const title = { en: 'How to measure', ar: 'طريقة القياس' }[language];
  const columns = [
    ['Size', 'المقاس', ...sizesOf(system).map(({ label }) => label[language])],
    ...(guides[system] ?? []),
  ].map(([en, ar, ...values]) => [language === 'ar' ? ar : en, ...values]);
  // The size column sets the number of rows, so each measure needs one value for every size, in
  // the order of `sizesOf`; a missing one would be printed as "undefined". Row 0 holds the titles.
  const rows = columns[0].map((_, at) => {
    const tag = at === 0 ? 'th' : 'td';
    return `<tr>${columns.map((column) => `<${tag}>${column[at]}</${tag}>`).join('')}</tr>`;
  });
  return `<p><img src="${picture}" alt="${title}"></p><table>${rows.join('')}</table>`;
}
