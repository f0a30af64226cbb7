import { flagOf } from '@/utils/flagOf';
import type { RatingRange, RatingReason } from './RatingRange';

interface Reason {
  id?: string;
  code?: string;
  name?: string;
  subCategories?: Reason[];
}
interface Answer {
  infos?: (Reason & {
    /** "false" for reasons that the shop has switched off. */
    enable?: string;
    categoryInfo?: Partial<Record<'fromRange' | 'toRange' | 'heading', string>>;
  })[];
}

const reasonOf = ({ id = '', code = '', name = '', subCategories = [] }: Reason): RatingReason => ({
  id,
  code,
  name,
  subCategories: subCategories.map(reasonOf),
});

/** Broadleaf lists reasons, each with its scores. */
export function readRanges({ infos = [] }: Answer): RatingRange[] {
  const ranges = new Map<string, RatingRange>();
  for (const info of infos) {
    const { fromRange = '', toRange = '', heading = '' } = info.categoryInfo ?? {};
    if (fromRange === '' || toRange === '' || flagOf(info.enable) === false) continue;
    const key = [fromRange, toRange, heading].join();
    const range = ranges.get(key) ?? { from: +fromRange, to: +toRange, heading, categories: [] };
    range.categories.push(reasonOf(info));
    ranges.set(key, range);
  }
  return [...ranges.values()];
}
