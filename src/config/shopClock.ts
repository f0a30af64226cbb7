import { DateFormats } from '@/utils/DateFormats';
import { readDate, writeDate } from '@/utils/dates';
import { ConfigHelper } from './ConfigHelper';
import { COUNTRY_FACTS } from './countries';

/** Minutes that the shop's clock is ahead of UTC. */
export const shopOffset = (): number => COUNTRY_FACTS[ConfigHelper.getCountryCode()].utcHours * 60;

/** The shop's present day, written as "2025-12-31". The phone may be abroad. */
export const todayInShop = (): string =>
  writeDate(readDate(Date.now(), shopOffset()), DateFormats.SERVER_SIDE_DATE_FORMAT);
