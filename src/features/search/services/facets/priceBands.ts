import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { priceText } from '@/utils/priceText';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';

interface PriceStats {
  min: number;
  max: number;
}

const { t } = I18nService;

const MOST_BANDS = 5;
const LEAST_STEP = 2;

const priceFilter = (type: FilterType, options: FilterOption[]): Filter =>
  new Filter(FilterKeys.Price, t('discovery:price'), type, options);

/** The slider's filter. The counts of its options hold the bounds. */
export const createSliderFilter = ({ min, max }: PriceStats): Filter =>
  priceFilter(FilterType.Range, [
    new FilterOption('min', 'Minimum', min),
    new FilterOption('max', 'Maximum', max),
  ]);

const nextMultiple = (amount: number, unit: number): number => Math.ceil(amount / unit) * unit;
const unitFor = (step: number): number => (step < 10 ? 1 : step < 30 ? 5 : 10);

/** Bands from one bound to the next; rounding may have put some bounds out of order. */
function bandsBetween(start: number, cuts: readonly number[], end: number): FilterOption[] {
  const bounds = [start];
  for (const cut of cuts) if (cut > bounds[bounds.length - 1] && cut < end) bounds.push(cut);
  bounds.push(end);
  return bounds.slice(1).map((high, at) => new FilterOption(`revampPrice${at + 1}`, '', bounds[at], high));
}

/** Bloomreach needs larger steps, and fewer of them where prices are close. */
function stepOf(length: number, isWide: boolean): number {
  const least = isWide ? ConfigHelper.getBRPriceMinStepCount() : LEAST_STEP;
  const parts = isWide && length / MOST_BANDS < least ? 3 : MOST_BANDS;
  return length / parts < least ? 0 : length / parts;
}

/** Bands of about the same width, with round bounds. None where prices hardly differ. */
export function equalWidthBands({ min, max }: PriceStats, isWide = false): FilterOption[] {
  const [low, high] = [min, Math.ceil(max)];
  const step = stepOf(high - low, isWide);
  if (step === 0) return [];
  const cuts: number[] = [];
  let bound = Math.floor(low);
  while (cuts.length < MOST_BANDS && bound + step <= high) {
    bound = nextMultiple(bound + step, unitFor(step));
    cuts.push(bound);
  }
  // Without the last cut, the last band includes the highest price.
  return bandsBetween(Math.floor(low), isWide ? cuts.slice(0, -1) : cuts, high);
}

function roundPrice(amount: number): number {
  const unit = amount <= 50 ? 1 : amount <= 100 ? 5 : amount <= 1000 ? 50 : 100;
  return Math.round(amount / unit) * unit;
}

const bandCount = (prices: number): number =>
  isHybris || prices < MOST_BANDS ? Math.min(MOST_BANDS, prices) : prices < 10 ? 4 : MOST_BANDS;

/** Bands with about the same number of prices. */
export function percentileBands(distinct: readonly number[], highest = 0): FilterOption[] {
  const prices = [...distinct].sort((a, b) => a - b);
  const count = bandCount(prices.length);
  const cuts = Array.from({ length: count - 1 }, (_, at) => {
    const place = ((at + 1) * prices.length) / count;
    const [below, above] = [Math.floor(place), Math.ceil(place)];
    return roundPrice(below === above ? prices[place] : (prices[below] + prices[above]) / 2);
  });
  return bandsBetween(0, cuts, Math.max(prices[prices.length - 1], highest));
}

/** "AED 50 - AED 90" */
export const priceRangeText = (from: number, to: number): string => `${priceText(from)} - ${priceText(to)}`;

interface Words {
  /** The last band shows only its lower bound. */
  isOpenEnded?: boolean;
  /** The other wording of an experiment. */
  isVariant?: boolean;
}

function bandTitle({ count, revampMaxCount }: FilterOption, isFirst: boolean, isLast: boolean, words: Words) {
  if (isFirst) {
    return t(words.isVariant ? 'common:below' : 'common:under', { price: priceText(revampMaxCount) });
  }
  return isLast && words.isOpenEnded
    ? t('common:aboveWithAnd', { price: priceText(count) })
    : priceRangeText(count, revampMaxCount);
}

/** Prices in bands, of which any number can be chosen. */
export function createBandsFilter(bands: readonly FilterOption[], words: Words = {}): Filter {
  const last = bands.length - 1;
  const options = bands.map((band, at) => {
    const title = bandTitle(band, at === 0, at === last, words);
    return new FilterOption(band.key, title, band.count, band.revampMaxCount);
  });
  return priceFilter(FilterType.Multiple, options);
}
