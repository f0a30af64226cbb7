import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { ProductDetail } from '@/models/ProductDetail';
import { shareProduct } from '../components/share/shareProduct';

/** Shares the link to the chosen colour, and reports the result. Undefined without a link. */
export function useShareProduct(product?: ProductDetail, variant = product): (() => void) | undefined {
  const url = variant?.productURL || product?.productURL;
  if (!product || !url) return undefined;
  return () => {
    shareProduct({ title: product.name, url }, (isShared, reasonDetail) => {
      if (ConfigHelper.enableShareEventTrackOnlyForPW() && !ConfigHelper.isConceptPellan()) return;
      AnalyticsServiceHelper.trackProductShare({
        product: variant,
        fromScreen: 'pdp',
        reason: isShared ? 'shared' : 'not-shared',
        reasonDetail,
        productCode: variant?.productCode ?? '',
        url,
      });
    });
  };
}
