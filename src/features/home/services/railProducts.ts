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

/** The products of all rails of a page, by code: one question for the whole page. */
export async function loadRailProducts(page: CMSPage): Promise<Map<string, CMSProductRail>> {
  const rails = page.slots.flatMap(({ components }) => components.filter(isRail));
  const codes = rails.flatMap(codesOf);
  // A rail needs at least two products.
  if (codes.length < 2) return new Map();
  const filters = [...new Set(codes)].map((code) => `objectID:${code}`);
  const found = await AlgoliaService.getProductRailsResult(filters);
  const products = ObjectMapper.deserializeArray(CMSProductRail, found);
  return new Map(products.map((product) => [product.objectID, product]));
}
