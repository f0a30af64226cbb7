import { foundTileOf } from '@/features/recommendations/components/railTile';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import type { CMSComponent } from '../models/CMSComponent';
import type { CMSPage } from '../models/CMSPage';
import { ComponentType } from '../models/ComponentType';
import { createPreloader } from './createPreloader';

const isRail = ({ type }: { type: string }): boolean => type === ComponentType.QRTProductCarouselComponent;

/** The product codes that editors chose for a component, without empty rows. */
export const codesOf = ({ productCodes }: Pick<CMSComponent, 'productCodes'>): string[] =>
  productCodes.map((code) => code.trim()).filter(Boolean);

type Products = ReadonlyMap<string, SearchProduct>;

/** Products by their ids in the search index. */
export async function loadProducts(ids: readonly string[], applyFilters = false): Promise<SearchProduct[]> {
  const facetFilters = ids.map((id) => `objectID:${id}`);
  return (await AlgoliaService.getProductsById({ facetFilters, applyFilters })).products;
}

/** One request for all rails of a page. */
const productPreloader = createPreloader(async (codes: string[]): Promise<Products> => {
  // A single product makes no rail.
  if (codes.length < 2) return new Map();
  const products = await loadProducts([...new Set(codes)]);
  return new Map(products.map((product) => [product.id, foundTileOf(product)]));
});

const codesIn = ({ slots }: CMSPage): string[] =>
  slots.flatMap(({ components }) => components.filter(isRail).flatMap(codesOf));

/** The products of all rails of a page, by code. */
export const loadRailProducts = (page: CMSPage): Promise<Products> => productPreloader.get(codesIn(page));

/** Asks early for the products of a page that will soon be drawn. */
export const preloadRailProducts = (page: CMSPage): void => {
  productPreloader.preload(codesIn(page));
};
