import { isHybris } from '@/root';

/** Product fields that hearts and lists need, from any model. */
export interface Listable {
  id?: string;
  /** The product's id, the same for all colours. */
  productId?: string;
  code?: string;
  name?: string;
  sku?: string;
  skuList?: readonly string[];
  /** Price for reports. */
  price?: unknown;
  allCategories?: readonly string[];
}

/** A product as the lists know it. */
export interface Listed {
  /** The code that the back end is sent. */
  code: string;
  /** The product is in a list if any of these codes is: all sizes of a colour count as one product. */
  codes: readonly string[];
  name: string;
  product: Listable;
}

/** Hybris codes begin with the store's letters, which lists leave out. */
const removeStoreLetters = (code: string): string => code.replace(/^\D+/, '');

export function listedOf(product: Listable): Listed {
  const { id = '', code = id, name = '', sku = '', skuList = [] } = product;
  const listedCode = isHybris ? removeStoreLetters(id || code) : sku || skuList[0] || code;
  return { code: listedCode, codes: isHybris ? [listedCode] : [listedCode, ...skuList], name, product };
}
