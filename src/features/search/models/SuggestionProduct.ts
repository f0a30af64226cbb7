import type { SearchBadge } from '@/models/Badge';

interface Parts {
  id: string;
  name: string;
  displayName?: string;
  thumbnail: string;
  concept: string;
  manufacturer?: string;
  queryId?: string;
  /** The product that all colours belong to. */
  productId?: string;
  // Known in the Broadleaf root only.
  productPrice?: number | string;
  wasPrice?: number | string | null;
  productOption?: Record<string, unknown>;
  color?: string;
  sku?: string;
  badges?: SearchBadge[];
  siblings?: unknown[];
  sizeAll?: string[] | '';
  price?: number;
  currencyCode?: string;
  allCategories?: string[];
}

/** A product suggested while the shopper types. */
export class SuggestionProduct {
  readonly id: string;
  readonly name: string;
  readonly displayName: string;
  readonly thumbnail: string;
  readonly concept: string;
  readonly manufacturer: string;
  readonly queryId: string;
  readonly productId: string;
  readonly productPrice: number | string;
  readonly wasPrice: number | string;
  readonly productOption: Record<string, unknown>;
  readonly color: string;
  readonly sku: string;
  readonly badges: SearchBadge[];
  readonly siblings: unknown[];
  readonly sizeAll: string[];
  readonly price: number;
  readonly currencyCode: string;
  readonly allCategories: string[];
  sectionId?: string;

  constructor(parts: Parts) {
    this.id = parts.id;
    this.name = parts.name;
    this.displayName = parts.displayName || parts.name;
    this.thumbnail = parts.thumbnail;
    this.concept = parts.concept;
    this.manufacturer = parts.manufacturer ?? '';
    this.queryId = parts.queryId ?? '';
    this.productId = parts.productId ?? '';
    this.productPrice = parts.productPrice || '';
    this.wasPrice = (parts.wasPrice ?? parts.productPrice) || '';
    this.productOption = parts.productOption ?? {};
    this.color = parts.color ?? '';
    this.sku = parts.sku ?? '';
    this.badges = parts.badges ?? [];
    this.siblings = parts.siblings ?? [];
    this.sizeAll = parts.sizeAll || [];
    this.price = parts.price ?? 0;
    this.currencyCode = parts.currencyCode ?? '';
    this.allCategories = parts.allCategories ?? [];
  }
}
