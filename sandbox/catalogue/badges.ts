/*
 * Makes the badges that products carry, with titles in both languages: fixed ones from a table by
 * their key, and sale badges from a percentage.
 */
import type { Badge, Text } from './types';

type Row = [en: string, ar: string, corner: Badge['corner'], style: string];

/**
 * `satisfies` checks the rows but keeps their exact keys, from which BadgeKey is made.
 */
const rows = {
  new: ['New', 'جديد', 'topLeft', 'new'],
  bestseller: ['Best Seller', 'الأكثر مبيعًا', 'topLeft', 'bestseller'],
  exclusive: ['Exclusive', 'حصري', 'bottomLeft', 'exclusive'],
  organic: ['Organic Cotton', 'قطن عضوي', 'bottomLeft', 'green'],
  express: ['Express Delivery', 'توصيل سريع', 'bottomRight', 'express'],
  limited: ['Limited Edition', 'إصدار محدود', 'topRight', 'limited'],
  last: ['Last Pieces', 'آخر القطع', 'bottomRight', 'last'],
  bundle: ['Buy 2 Save More', 'اشترِ قطعتين ووفّر أكثر', 'bottomLeft', 'offer'],
} satisfies Record<string, Row>;

export type BadgeKey = keyof typeof rows;

/**
 * `changes` is spread last, so it can replace any field, even the code or `visible`.
 */
export function badge(key: BadgeKey, changes: Partial<Badge> = {}): Badge {
  const [en, ar, corner, style] = rows[key];
  return { code: key, title: { en, ar }, corner, style, visible: true, ...changes };
}

/**
 * The code holds the number too: 25 gives 'sale25'.
 */
export const saleBadge = (percent: number): Badge => {
  const title: Text = { en: `${percent}% Off`, ar: `خصم ${percent}%` };
  return { code: `sale${percent}`, title, corner: 'topRight', style: 'sale', visible: true };
};
