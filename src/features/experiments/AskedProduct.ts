/** A product as features hold it, whatever model they read it into. */
export interface AskedProduct {
  code?: string;
  baseProductPK?: string;
  baseProduct?: string;
  colorVariantCode?: string;
  sku?: string;
  url?: unknown;
  categories?: { code: string }[];
  departmentId?: string;
  isDropShip?: boolean;
  isConLoc?: boolean;
}
