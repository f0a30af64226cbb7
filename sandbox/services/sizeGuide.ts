import { catalogue } from '../catalogue/catalogue';
import type { Language } from '../catalogue/types';

const SIZES = [
  ['XS', 34, 82, 62],
  ['S', 36, 86, 66],
  ['M', 38, 90, 70],
  ['L', 40, 96, 76],
  ['XL', 42, 102, 82],
  ['XXL', 44, 108, 88],
];

/** The size guide for the code in a product. */
export function sizeGuide(code: string, language: Language): string | undefined {
  if (!catalogue().products.some((product) => product.sizeGuide === code)) return undefined;
  const head =
    language === 'ar'
      ? ['المقاس', 'أوروبي', 'الصدر (سم)', 'الخصر (سم)']
      : ['Size', 'EU', 'Chest (cm)', 'Waist (cm)'];
  const row = (cells: unknown[], tag: string) =>
    `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;
  return `<table>${row(head, 'th')}${SIZES.map((cells) => row(cells, 'td')).join('')}</table>`;
}
