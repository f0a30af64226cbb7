import { useEffect } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { useRequest } from '@/store/useRequest';
import type { CMSPage } from '../models/CMSPage';
import { loadRailProducts } from '../services/railProducts';

type Products = ReadonlyMap<string, SearchProduct>;

const NONE: Products = new Map();

/**
 * The products of a page's rails; undefined until the first have loaded. A refreshed page keeps them until its own
 * arrive.
 */
export function useRailProducts(page: CMSPage | undefined): Products | undefined {
  const { data, failures, reload } = useRequest(async () => (page ? loadRailProducts(page) : NONE));
  useEffect(() => {
    if (page) reload();
  }, [page, reload]);
  return data ?? (failures > 0 ? NONE : undefined);
}
