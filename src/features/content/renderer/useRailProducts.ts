import { useEffect, useState } from 'react';
import type { RailProduct } from '@/models/RailProduct';
import { Logger } from '@/utils/Logger';
import type { CMSPage } from '../models/CMSPage';
import { loadRailProducts } from '../services/railProducts';

type Products = ReadonlyMap<string, RailProduct>;

const NONE: Products = new Map();

/**
 * The products of a page's rails; undefined until the first have loaded. A refreshed page keeps them until its own
 * arrive.
 */
export function useRailProducts(page: CMSPage | undefined): Products | undefined {
  const [railProducts, setRailProducts] = useState<Products>();

  useEffect(() => {
    if (!page) return;
    let isMounted = true;
    const storeProducts = (products: Products) => isMounted && setRailProducts(products);
    loadRailProducts(page).then(storeProducts, (error) => {
      Logger.warn('Loading the products of a page failed', error);
      // Products that are shown already stay.
      if (isMounted) setRailProducts((currentProducts) => currentProducts ?? NONE);
    });
    return () => {
      isMounted = false;
    };
  }, [page]);

  return railProducts;
}
