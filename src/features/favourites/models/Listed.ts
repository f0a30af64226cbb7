import { isHybris } from '@/root';

/** What hearts and lists need of a product, whichever model it comes in. */
export interface Listable {
  id?: string;
  /** Of all its colours together. */
  productId?: string;
  code?: string;
  name?: string;
  sku?: string;
  skuList?: readonly string[];
  /** For reports. */
  price?: unknown;
  allCategories?: readonly string[];
}

/** A product as the lists know it. */
export interface Listed {
  /** What is sent. */
  code: string;
  /** Any of these in a list means that the product is: the sizes of one colour are one product. */
  codes: readonly string[];
  name: string;
  product: Listable;
}

/** The commerce back end writes the store's letters before the number that lists keep. */
const bare = (code: string): string => code.replace(/^\D+/, '');

export function listedOf(product: Listable): Listed {
  const { id = '', code = id, name = '', sku = '', skuList = [] } = product;
  const own = isHybris ? bare(id || code) : sku || skuList[0] || code;
  return { code: own, codes: isHybris ? [own] : [own, ...skuList], name, product };
}
