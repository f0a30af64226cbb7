import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';

/** The article with which the product's page opens; nothing where the shop does not sell it. */
export const lookUp = (code: string): Promise<string | undefined> => BrowseRepository.findSkuByBarcode(code);
