import { ConfigHelper } from '@/config/ConfigHelper';
import type { Status } from '@/models/Status';
import type { FlexProduct } from '../broadleaf/FlexContent';
import { ProductDetailService } from './ProductDetailService';
import { productRequest } from './productRequests';

/** Product calls as screens make them. */
export const ProductService = {
  setOutOfStockNotify: ({
    productId,
    notifyEmail,
  }: {
    productId: string;
    notifyEmail: string;
  }): Promise<Status> => ProductDetailService.setOutOfStockNotify(productRequest(productId, { notifyEmail })),
  getFlexMediaProductId: (distributorId: string, language: string, mpn: string): Promise<FlexProduct> =>
    ProductDetailService.getFlexProduct({ distributorId, language, mpn }),
  /** The catalogue's cache keeps one answer for each shop and language. */
  get getencryptCacheHeader(): string {
    return `${ConfigHelper.getSiteId()}-${ConfigHelper.getLanguage()}`;
  },
};
