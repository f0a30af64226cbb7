/** A product from any model, as far as the engine wants to know it. */
export interface EngineProduct {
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
