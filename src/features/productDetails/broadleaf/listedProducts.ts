import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { readModels } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';

/** The article and its sizes. */
export const skusOf = ({ sku, childDetail }: RailProduct): string[] => [
  sku,
  ...childDetail.map((size) => String(size.sku)),
];

/** The search has one entry for each colour, found by the colour's id or the sku of any of its articles. */
export const hasCode = (product: RailProduct, productCode: string): boolean =>
  product.objectID === productCode || skusOf(product).includes(productCode);

/** Products in the requested order. Those unknown to the search are left out. */
export async function findProducts(codes: readonly string[]): Promise<RailProduct[]> {
  if (codes.length === 0) return [];
  const filters = codes.flatMap((code) => [`objectID:${code}`, `skuList:${code}`]);
  const answer = await AlgoliaService.getRailProducts(filters);
  const products = readModels(RailProduct, answer);
  const foundProducts = codes.flatMap((code) => products.find((product) => hasCode(product, code)) ?? []);
  return [...new Set(foundProducts)];
}
