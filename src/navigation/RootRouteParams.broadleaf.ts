import type { BillingAddressParams } from '@/features/payment/screens/broadleaf/AddBillingAddressScreen';
import type { FlexMediaParams } from '@/features/productDetails/broadleaf/screens/BLPDPFlexMediaScreen';
import type { SpecificationParams } from '@/features/productDetails/broadleaf/screens/ProductSpecificationScreen';

/** Parameters of the routes that only this root has. */
export interface RootRouteParams {
  productDetailsFlexMedia: FlexMediaParams;
  productSpecification: SpecificationParams;
  addBillingAddressScreen: BillingAddressParams;
}
