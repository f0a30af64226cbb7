/** Size systems, and which one a kind of goods is sold in. */
import type { ShapeName } from '../pictures/shapes/shapes';
import { kinds } from './kinds';
import type { Size, SizeSystem, Text } from './types';

const same = (text: string): Text => ({ en: text, ar: text });
const range = (from: number, to: number, step = 1) =>
  Array.from({ length: (to - from) / step + 1 }, (_, i) => String(from + i * step));

/** Arabic counts up to ten in the plural and from eleven on in the singular. */
const beyondTen = (ages: string) => Number(ages.split('-').pop()) > 10;
export const years = (ages: string): Text => ({
  en: `${ages} Years`,
  ar: `${ages} ${beyondTen(ages) ? 'سنة' : 'سنوات'}`,
});
export const months = (ages: string): Text => ({
  en: `${ages} Months`,
  ar: `${ages} ${beyondTen(ages) ? 'شهرًا' : 'أشهر'}`,
});

const labels: Record<SizeSystem, Text[]> = {
  alpha: ['XS', 'S', 'M', 'L', 'XL', 'XXL'].map(same),
  european: range(34, 46, 2).map(same),
  waist: range(28, 38, 2).map(same),
  shoe: range(20, 46).map(same),
  years: ['2-3', '3-4', '4-5', '5-6', '7-8', '9-10', '11-12'].map(years),
  months: ['0-3', '3-6', '6-9', '9-12', '12-18', '18-24'].map(months),
  bed: [
    { en: 'Single', ar: 'مفرد' },
    { en: 'Queen', ar: 'كوين' },
    { en: 'King', ar: 'كينغ' },
  ],
  volume: ['30', '50', '100'].map((ml) => ({ en: `${ml} ml`, ar: `${ml} مل` })),
  storage: ['128', '256', '512'].map((gb) => ({ en: `${gb} GB`, ar: `${gb} جيجابايت` })),
  amount: ['50', '100', '250', '500'].map(same),
  one: [{ en: 'One Size', ar: 'مقاس واحد' }],
};

const systems = Object.fromEntries(
  Object.entries(labels).map(([system, texts]) => [
    system,
    texts.map((label, rank) => ({ code: label.en.toUpperCase().replace(/\s+/g, '-'), label, system, rank })),
  ]),
) as Record<SizeSystem, Size[]>;

export const sizesOf = (system: SizeSystem): Size[] => systems[system];

const between = (from: number, to: number) =>
  systems.shoe.filter(({ code }) => Number(code) >= from && Number(code) <= to);

const unsized = new Set<ShapeName>(['socks', 'bib']);
const byHip = new Set<ShapeName>(['jeans', 'trousers', 'shorts']);

/** Sizes of a product, by its kind and department; none for goods without sizes. */
export function sizesFor(shape: ShapeName, path: string): Size[] {
  const { group } = kinds[shape];
  const baby = /baby/.test(path);
  const child = /kids|girls-clothing|boys-clothing|school|toys/.test(path);
  if (group === 'shoes') {
    if (child) return between(26, 34);
    return /(^|-)men/.test(path) || /^boys/.test(path) ? between(40, 45) : between(36, 41);
  }
  if (shape === 'duvet' || shape === 'linen' || shape === 'bed') return systems.bed;
  if (shape === 'perfume') return systems.volume;
  if (shape === 'phone' || shape === 'tablet') return systems.storage;
  if (group !== 'clothing' || unsized.has(shape)) return [];
  if (baby) return systems.months;
  if (child) return systems.years;
  if (byHip.has(shape)) return /(^|-)men|^boys/.test(path) ? systems.waist : systems.european.slice(1, 6);
  return systems.alpha;
}
