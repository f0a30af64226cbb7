import { ConfigHelper } from '@/config/ConfigHelper';
import { searchAddress } from '@/navigation/links/searchCriteria';
import { cachedRequest } from '@/utils/cachedRequest';
import type { AlgoliaQuery } from '../models/AlgoliaQuery';
import type { FilterText } from '../models/SearchCriteria';
import { AlgoliaClient } from './AlgoliaClient';
import { AlgoliaService } from './AlgoliaService';
import { getDefaultFacetFilters } from './defaultFilters';

export interface DepartmentEntry {
  id: string;
  title: string;
  /** The address of its listing. */
  link: string;
  /** Id of the editors' menu that opens in place of the listing. */
  menuId?: string;
  /** Picture of one of its best products. */
  image: string;
}

interface Entry extends Omit<DepartmentEntry, 'image'> {
  filters: FilterText[];
}

/**
 * Number of products requested for each department. Departments share products, but each needs a different picture.
 */
const CHOICE = 6;

async function fetchCategories(): Promise<Entry[]> {
  return (await AlgoliaService.getTopCategories()).map(({ id, title }) => ({
    id,
    title,
    link: `/c/${id}`,
    filters: getDefaultFacetFilters({ categoryId: id }),
  }));
}

async function fetchBrands(): Promise<Entry[]> {
  const facet = `concept.${ConfigHelper.getLanguage()}`;
  const filters = getDefaultFacetFilters({});
  const { facets } = await AlgoliaClient.search({ hitsPerPage: 1, facets: [facet], facetFilters: filters });
  return Object.keys(facets?.[facet] ?? {}).map((name) => ({
    id: name,
    title: name,
    link: searchAddress(facet, name),
    filters: [...filters, `${facet}:${name}`],
  }));
}

async function fetchDepartments(): Promise<DepartmentEntry[]> {
  const entries = await (ConfigHelper.isConceptPellan() ? fetchBrands() : fetchCategories());
  const queries = entries.map(
    ({ filters }): AlgoliaQuery => ({ hitsPerPage: CHOICE, facetFilters: filters }),
  );
  const products = await AlgoliaService.getLists(queries);
  const usedPictures = new Set<string>();
  return entries.map(({ id, title, link }, at) => {
    const pictures = products[at].map(({ imageSquare }) => imageSquare).filter(Boolean);
    const image = pictures.find((url) => !usedPictures.has(url)) ?? pictures[0] ?? '';
    usedPictures.add(image);
    return { id, title, link, image };
  });
}

const departmentsOf = cachedRequest(fetchDepartments);

/**
 * Entries for browsing: the shop's top categories, or the brands of a shop with several. Loaded once for each
 * language.
 */
export const loadDepartments = (): Promise<DepartmentEntry[]> =>
  departmentsOf(`${ConfigHelper.getSiteId()}/${ConfigHelper.getLanguage()}`);
