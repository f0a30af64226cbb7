import { ConfigHelper } from '@/config/ConfigHelper';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';

/** It comes from the warehouse of a city, which has to be known before it goes into the basket. */
export const isLargeItem = (product: CatalogueProduct | undefined): boolean =>
  ConfigHelper.isAreaSelectionRequiredForGdms() && Boolean(product?.conceptDelivery);
