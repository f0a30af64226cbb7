import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';
import type { CMSPage } from '../models/CMSPage';
import { loadRailProducts } from '../services/railProducts';

type Products = ReadonlyMap<string, SearchProduct>;

const NONE: Products = new Map();

/**
 * The products of a page's rails; undefined until the first have loaded. A refreshed page keeps them until its own
 * arrive.
 */
export const useRailProducts = (page: CMSPage | undefined): Products | undefined =>
  useOptionalData(async () => (page ? loadRailProducts(page) : NONE), page ? 'all' : '', NONE, page);
