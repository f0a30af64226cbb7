import type { SearchProduct } from '@/models/SearchProduct';

/** The Broadleaf size sheet shows the prices itself. */
export const useSizePrice = (product: SearchProduct, _size: string) => product;
