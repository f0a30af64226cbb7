import { isHybris } from '@/root';

const removeSpaces = (text: string): string => text.replace(/\s+/g, '').toLowerCase();

/** Similarity of two texts from 0 to 1: the share of neighbouring letter pairs that both have. */
export function compareTwoStrings(first?: string | null, second?: string | null): number {
  if (isHybris && (!first || !second)) return 0;
  if ((first ?? undefined) === (second ?? undefined)) return 1;
  if (typeof first !== 'string' || typeof second !== 'string') return 0;
  const [one, other] = [removeSpaces(first), removeSpaces(second)];
  if (one === other) return 1;
  if (one.length < 2 || other.length < 2) return 0;

  const pairs = new Map<string, number>();
  for (let at = 0; at < one.length - 1; at++) {
    const pair = one.slice(at, at + 2);
    pairs.set(pair, (pairs.get(pair) ?? 0) + 1);
  }
  let matches = 0;
  for (let at = 0; at < other.length - 1; at++) {
    const pair = other.slice(at, at + 2);
    const remaining = pairs.get(pair) ?? 0;
    if (remaining === 0) continue;
    pairs.set(pair, remaining - 1);
    matches++;
  }
  return (2 * matches) / (one.length + other.length - 2);
}

/** Similarity of two texts from 0 to 100. From 70 on, two place names count as the same. */
export const similarityPercent = (first?: string, second?: string): number =>
  Math.ceil(compareTwoStrings(first, second) * 100);
