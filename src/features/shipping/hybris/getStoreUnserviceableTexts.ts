import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { findStore } from '@/features/storeLocator/storeList';
import { I18nService } from '@/i18n/I18nService';
import type { DeliveryChoice } from '../models/deliveryChoice';

const { t } = I18nService;

/** Texts about products that are not in the chosen store or warehouse. */
export function getStoreUnserviceableTexts(
  { clickCollectData }: ShippingDetails,
  { mode, storeCode }: Pick<DeliveryChoice, 'mode' | 'storeCode'>,
) {
  if (mode !== 'store') return {};
  return findStore(clickCollectData.posList, storeCode)?.isWarehouse
    ? {
        title: t('checkOut:theseProductsNotAvailableInSelectedWarehouse'),
        description: t('checkOut:theseProductsNotAvailableDetailsForWarehouse'),
        changeButtonText: t('checkOut:changeWarehouse'),
      }
    : {
        title: t('checkOut:theseProductsNotAvailableInSelectedStore'),
        description: t('checkOut:theseProductsNotAvailableDetailsForStore'),
        changeButtonText: t('checkOut:changeStore'),
      };
}
