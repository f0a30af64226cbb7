import type { LineRecord, ProductRecord } from '@/features/analytics/facts/commerceFacts';
import { isHybris } from '@/root';

/** A product that hearts and lists can keep, from any model. */
export interface Listable extends ProductRecord {
  skuList?: readonly string[];
  allCategories?: readonly string[];
  /** The whole product, or its basket line, for reports. Missing where this record is the whole product itself. */
  described?: ProductRecord | LineRecord;
}

/** A product as the lists know it. */
export interface Listed {
  /** The code that the back end is sent. */
  code: string;
  /** The product is in a list if any of these is: all sizes of a colour count as one product. */
  codes: readonly string[];
  name: string;
  product: Listable;
}

export function listedOf(product: Listable): Listed {
  const { id = '', code = id, name = '', sku = '', skuList = [] } = product;
  const listedCode = isHybris ? id || code : sku || skuList[0] || code;
  const codes = isHybris ? [listedCode] : [listedCode, ...skuList];
  return { code: listedCode, codes, name, product };
}
