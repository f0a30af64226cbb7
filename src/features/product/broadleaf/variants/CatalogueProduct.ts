import type { ArticleFields, ProductFields } from '../productFields';

export interface AllowedValue {
  value: string;
  label: string;
  displayOrder: number;
}

export interface ProductOption {
  id: string;
  label?: string;
  /** "VARIANT_DISTINGUISHING" for colours and sizes, "ITEM_CHOICE" for warranties and care plans. */
  type: string;
  attributeChoice?: {
    /** Name of the variants' attribute for this option: "Color", "Size", "Theme", "Amount". */
    attributeName?: string;
    type?: string;
    allowedValues?: AllowedValue[];
  };
}

interface Money {
  amount: number;
  currency: string;
}

export interface PriceInfo {
  price?: Money;
  /** Before reductions. */
  priceTypeDetails?: { basePrice?: { bestPrice?: Money } };
}

export interface VariantRecord extends ArticleFields {
  id: string;
  sku?: string;
  name?: string;
  uri?: string;
  /** Values by attribute name. */
  optionValues?: Partial<Record<string, string>>;
  defaultPrice?: Money;
  priceInfo?: PriceInfo;
}

/** A further size of the article, which is a separate product. */
export interface SizeReference {
  /** The other product's sku. */
  sourceProduct: string;
  colorCode: string;
  sku: string;
  size: Partial<Record<string, string>>;
}

interface Asset {
  url?: string;
  contentUrl?: string;
}

export interface IncludedProduct {
  type: string;
  quantity?: number;
  variant?: { sku?: string };
  product?: { sku?: string };
}

export interface CatalogueProduct extends ProductFields {
  id: string;
  sku?: string;
  name?: string;
  uri?: string;
  productType?: string;
  inventoryType?: string;
  skuList?: string[];
  options?: ProductOption[];
  variants?: VariantRecord[];
  /** The members of a bundle. */
  includedProducts?: IncludedProduct[];
  /** Sizes by colour. */
  referenceProductsDetails?: Partial<Record<string, SizeReference[]>>;
  priceInfo?: PriceInfo;
  primaryAsset?: Asset;
  assets?: (Asset & { type?: string; tags?: string[] })[];
}

/** A chosen value. A size also has its article's sku. */
export interface Choice extends AllowedValue {
  sku?: string;
}

/** A choice under its attribute's name. */
export type Selection = Record<string, Choice>;

/** Choices in the order of the shown options: colour or theme first, then the size. */
export type SelectionList = Selection[];

export interface CartItem {
  sku?: string;
  quantity?: number;
}
