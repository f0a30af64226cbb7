import { ConfigHelper } from '@/config/ConfigHelper';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { factLine } from '@/i18n/wordList';
import { decodeAddress } from '@/utils/decodeAddress';

const CATEGORY_PATH = '/c/';

export interface Suggestion {
  title: string;
  /** Address of the listing. */
  url: string;
  /** Counts the press for the running experiment. */
  event?: string;
}

interface Subject {
  category?: { code: string; name: string; url: string };
  brand: string;
  colour: string;
  size: string;
}

/** The parent category, as the address tells: "/Women/Shoes/c/women-shoes". */
export function parentOf(url = ''): { name: string; url: string } | undefined {
  if (!url.includes(CATEGORY_PATH)) return undefined;
  const [head, tail = ''] = url.split(CATEGORY_PATH);
  const name = decodeAddress(head.split('/').at(-2) ?? '');
  const end = tail.lastIndexOf('-');
  return name && end > 0 ? { name, url: decodeAddress(CATEGORY_PATH + tail.slice(0, end)) } : undefined;
}

/** Values may contain separators, so they are encoded twice. */
const searchAddress = (words: string, ...facets: [key: string, value: string][]): string => {
  const filters = facets.map(([key, value]) => `${key}:${encodeURIComponent(value)}`);
  return `/search?q=${encodeURIComponent([words, ...filters].join(':'))}`;
};

/** Listings related to a product, the broadest first. */
export function suggestionsFor({ category, brand, colour, size }: Subject): Suggestion[] {
  const parent = parentOf(category?.url);
  const inCategory: [string, string] = ['allCategories', category?.code ?? ''];
  const ofBrand: [string, string] = [ConfigHelper.getManufacturerName(), brand];
  const all: (Suggestion | undefined | '')[] = [
    parent && {
      title: parent.name,
      url: parent.url,
      event: ClickEvents.DYNAMIC_SUGGESTION_PARENT_CATEGORY,
    },
    category && { title: category.name, url: CATEGORY_PATH + category.code },
    category &&
      colour && {
        title: factLine([category.name, colour]),
        url: searchAddress(colour, inCategory),
        event: ClickEvents.DYNAMIC_SUGGESTION_CURENT_CATEGORY_COLOR,
      },
    category &&
      size && {
        title: factLine([category.name, size]),
        url: searchAddress('', inCategory, ['sizeAll', size]),
        event: ClickEvents.DYNAMIC_SUGGESTION_CURENT_CATEGORY_SIZE,
      },
    brand && { title: brand, url: searchAddress('', ofBrand) },
    category &&
      brand && {
        title: factLine([category.name, brand]),
        url: searchAddress('', inCategory, ofBrand),
        event: ClickEvents.DYNAMIC_SUGGESTION_CUR_CATEGORY_BRAND,
      },
  ];
  return all.filter((suggestion): suggestion is Suggestion => Boolean(suggestion));
}
