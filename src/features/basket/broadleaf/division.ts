import type { Entries } from '@/features/cart/models/Entries';
import { isVirtual } from '@/features/cart/models/entrySections';
import type { Way } from '../checkout/Way';

const comesBy: Record<Way, (line: Entries) => boolean> = {
  store: ({ attributes }) => attributes.eligibleForPickup === true,
  home: ({ attributes }) => attributes.eligibleForStandard !== false,
};

/** What cannot come that way. Nobody brings what comes by e-mail. */
export const leftBehind = (lines: readonly Entries[], way: Way): Entries[] =>
  lines.filter((line) => !isVirtual(line) && !comesBy[way](line));

/** Whether there is no way in which all lines can come. */
export const isDivided = (lines: readonly Entries[]): boolean =>
  lines.length > 1 && leftBehind(lines, 'store').length > 0 && leftBehind(lines, 'home').length > 0;
