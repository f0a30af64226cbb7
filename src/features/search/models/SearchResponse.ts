import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { numberOf } from '@/utils/numberOf';
import { toLocalText } from '../services/hits/readers';
import type { AlgoliaCategoryResponse } from './AlgoliaCategoryResponse';
import type { AnyFilter } from './Filter';

/** Additions of a merchandising rule. */
export interface RuleData {
  /** Address to open in place of a list. */
  redirect?: string;
  [name: string]: unknown;
}

type Mandatory = 'products' | 'facets' | 'totalHits';

/** A page of a listing with its filters and category. */
export class SearchResponse {
  readonly products: SearchProduct[];
  readonly facets: AnyFilter[];
  readonly totalHits: number;
  readonly category: AlgoliaCategoryResponse | null;
  readonly userData: RuleData[];
  /** Address to open in place of a list. */
  readonly redirectUrl: string;
  /** The query after spelling correction. */
  readonly correctedQuery: string;

  constructor(parts: Pick<SearchResponse, Mandatory> & Partial<SearchResponse>) {
    this.products = parts.products;
    this.facets = parts.facets;
    this.totalHits = numberOf(parts.totalHits) ?? 0;
    this.category = parts.category ?? null;
    this.userData = parts.userData ?? [];
    this.redirectUrl = parts.redirectUrl ?? this.userData.find(({ redirect }) => redirect)?.redirect ?? '';
    this.correctedQuery = parts.correctedQuery ?? '';
  }

  get categoryName(): string {
    return toLocalText(this.category?.name);
  }

  /** Hybris also uses the empty format of a category. */
  get imageFormat(): string {
    const categoryFormat = this.category?.imageFormat;
    if (categoryFormat || (isHybris && categoryFormat !== undefined)) return categoryFormat;
    return ConfigHelper.isPortraitImageLayoutPLPEnabled() ? 'PORTRAIT' : 'SQUARE';
  }
}
