/** A product from any model. */
export interface AskedProduct {
  code?: string;
  baseProductPK?: string;
  baseProduct?: string;
  colorVariantCode?: string;
  sku?: string;
  url?: unknown;
  categories?: { code: string }[];
  isDropShip?: boolean;
  isConLoc?: boolean;
}
