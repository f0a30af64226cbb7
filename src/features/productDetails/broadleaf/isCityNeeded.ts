import { ConfigHelper } from '@/config/ConfigHelper';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';

/** True for goods from a city's warehouse. The city must be known before they go into the basket. */
export const isCityNeeded = (product: CatalogueProduct | undefined): boolean =>
  ConfigHelper.isAreaSelectionRequiredForGdms() && Boolean(product?.conceptDelivery);
