import type { WholeLook } from '@/features/productDetails/hybris/preCheckout/PreCheckoutScreen';
import type { MonthlyPaymentParams } from '@/features/productDetails/hybris/screens/EmiDetailScreen';

/** Parameters of the routes that only this root has. */
export interface RootRouteParams {
  emiDetail: MonthlyPaymentParams;
  preCheckout: WholeLook;
}
