import { catalogue } from '../catalogue/catalogue';
import type { Language } from '../catalogue/types';
import { pictureName } from '../pictures/pictureName';

const SIZES = [
  ['XS', 34, 82, 62],
  ['S', 36, 86, 66],
  ['M', 38, 90, 70],
  ['L', 40, 96, 76],
  ['XL', 42, 102, 82],
  ['XXL', 44, 108, 88],
];

/** The size guide for the code in a product: a picture and a table. `url` is the call's own address. */
export function sizeGuide(code: string, language: Language, url: string): string | undefined {
  const product = catalogue().products.find((each) => each.sizeGuide === code);
  if (!product) return undefined;
  const picture = `//${new URL(url).host}/svc/images/${pictureName(product, product.colours[0])}?w=500&amp;h=400`;
  const title = { en: 'How to measure', ar: 'طريقة القياس' }[language];
  const head =
    language === 'ar'
      ? ['المقاس', 'أوروبي', 'الصدر (سم)', 'الخصر (سم)']
      : ['Size', 'EU', 'Chest (cm)', 'Waist (cm)'];
  const row = (cells: unknown[], tag: string) =>
    `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;
  return `<p><img src="${picture}" alt="${title}"></p><table>${row(head, 'th')}${SIZES.map((cells) => row(cells, 'td')).join('')}</table>`;
}
