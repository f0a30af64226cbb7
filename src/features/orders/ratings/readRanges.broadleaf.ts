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

/** Broadleaf lists reasons, each with a range of its own. */
export const readRanges = ({ infos = [] }: Answer): RatingRange[] =>
  infos.flatMap(({ enable, categoryInfo = {}, ...reason }) => {
    const { fromRange = '', toRange = '', heading = '' } = categoryInfo;
    if (fromRange === '' || toRange === '' || flagOf(enable) === false) return [];
    return [{ from: +fromRange, to: +toRange, heading, categories: [reasonOf(reason)] }];
  });
