import { useDispatch } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import type { ProductDetail } from '@/models/ProductDetail';
import { GAEvents } from '@/utils/constants/gaEvents';
import { shareProduct } from '../components/share/shareProduct';

/** Shares the link to the chosen colour, and reports the result. Undefined without a link. */
export function useShareProduct(product?: ProductDetail, variant = product): (() => void) | undefined {
  const dispatch = useDispatch();
  const url = variant?.productURL || product?.productURL;
  if (!product || !url) return undefined;
  return () => {
    shareProduct({ title: product.name, url }, (isShared, reasonDetail) => {
      if (ConfigHelper.enableShareEventTrackOnlyForPW() && !ConfigHelper.isConceptPellan()) return;
      dispatch(
        AnalyticsActions.trackProductShare({
          product: variant,
          fromScreen: GAEvents.pdp,
          reason: isShared ? 'shared' : 'not-shared',
          reasonDetail,
          productCode: variant?.productCode ?? '',
          url,
        }),
      );
    });
  };
}
