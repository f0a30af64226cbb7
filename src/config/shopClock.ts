import { DateFormats } from '@/utils/DateFormats';
import { readDate, writeDate } from '@/utils/dates';
import { ConfigHelper } from './ConfigHelper';

/** In Egypt this is summer time, which gives the right day in winter, too. */
const USUAL_OFFSET = 3 * 60;
const OFFSETS: Partial<Record<string, number>> = { ae: 4 * 60, om: 4 * 60, in: 5.5 * 60 };

/** Minutes that the shop's clock is ahead of UTC. */
export const shopOffset = (): number => OFFSETS[ConfigHelper.getCountryCode()] ?? USUAL_OFFSET;

/** The shop's present day, written as "2025-12-31". The phone may be abroad. */
export const todayInShop = (): string =>
  writeDate(readDate(Date.now(), shopOffset()), DateFormats.SERVER_SIDE_DATE_FORMAT);
