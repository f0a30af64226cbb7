import { numberOf } from '@/utils/numberOf';

const NUMBERS = ['number', 'pageNumber', 'currentPage', 'page'];
const TOTALS = ['totalElements', 'totalResults', 'totalRecords', 'totalOrderCount', 'totalCount'];

interface PageFacts {
  /** The service's own number of the page. Some begin with 0, some with 1. */
  number?: number;
  /** How many entries all pages have. */
  total?: number;
  isLast?: boolean;
}

/** What a page of a list says of itself. Services have many names for it, also in a record of its own. */
export function readPageFacts(response: object): PageFacts {
  const { page, pagination, ...fields } = response as Record<string, unknown>;
  const facts: Record<string, unknown> = { page, ...fields, ...Object(page), ...Object(pagination) };
  const find = (names: string[]) =>
    names.map((name) => numberOf(facts[name])).find((one) => one !== undefined);
  return { number: find(NUMBERS), total: find(TOTALS), isLast: facts.last === true || undefined };
}
