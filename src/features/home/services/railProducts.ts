import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { CMSProductRail } from '@/models/CMSProductRail';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { CMSPage } from '../models/CMSPage';
import { ComponentType } from '../models/ComponentType';

const isRail = ({ type }: { type: string }): boolean => type === ComponentType.QRTProductCarouselComponent;

/** The editors' codes of a page's rails: one root keeps them apart from the products. */
export const codesOf = ({
  products,
  productCodes,
}: {
  products: unknown[];
  productCodes: string[];
}): string[] =>
  productCodes.length > 0 ? productCodes : products.filter((code) => typeof code === 'string');

type Products = ReadonlyMap<string, CMSProductRail>;

async function ask(page: CMSPage): Promise<Products> {
  const rails = page.slots.flatMap(({ components }) => components.filter(isRail));
  const codes = rails.flatMap(codesOf);
  // A rail needs at least two products.
  if (codes.length < 2) return new Map();
  const filters = [...new Set(codes)].map((code) => `objectID:${code}`);
  const found = await AlgoliaService.getProductRailsResult(filters);
  const products = ObjectMapper.deserializeArray(CMSProductRail, found);
  return new Map(products.map((product) => [product.objectID, product]));
}

const asked = new WeakMap<CMSPage, Promise<Products>>();

/** The products of all rails of a page, by code: one question for the whole page, which may come before it is drawn. */
export function loadRailProducts(page: CMSPage): Promise<Products> {
  const before = asked.get(page);
  if (before) return before;
  const products = ask(page);
  asked.set(page, products);
  products.catch(() => asked.delete(page));
  return products;
}
