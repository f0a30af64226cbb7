import { ClickAndCollectCustomerData } from '@/features/storeLocator/models/ClickAndCollectCustomerData';
import { ClickCollect } from '@/features/storeLocator/models/ClickCollect';
import { Address } from '@/models/Address';
import { CollectionPointPartnerDetails } from '@/models/delivery/CollectionPointPartnerDetails';
import { QrtDeliveryData } from '@/models/delivery/QrtDeliveryData';
import { any, flag, list, model, one } from '@/models/model';
import type { PointOfService } from '@/models/pickUpPlace';
import { Cart } from '../Cart.hybris';

/** Places and dates to which a cart can be delivered. */
export class ShippingDetails extends model('ShippingDetails', {
  cart: one(() => Cart),
  shippingAddress: list(() => Address),
  hasLargeItems: flag().key('isHaveGdms'),
  isFodelEnabled: flag(),
  isFodelCODAvailable: flag(),
  /** The partner's station that was chosen. */
  collectionPoint: any<PointOfService | undefined>(),
  collectionPointPartnerDetails: one(() => CollectionPointPartnerDetails).orNothing(),
  isContactlessDeliveryApplicable: flag(),
  clickCollectData: one(() => ClickCollect),
  clickCollectSlotRequired: flag(),
  clickAndCollectCustomerData: one(() => ClickAndCollectCustomerData),
  cartEligibleForSamedayDelivery: flag(),
  qrtDeliveryData: one(() => QrtDeliveryData).orNothing(),
  qrtDeliveryDataCNC: one(() => QrtDeliveryData).orNothing(),
}) {
  /** Large items are collected at a day and a time. */
  get clickCollectSlotRequired(): boolean {
    return super.clickCollectSlotRequired || this.clickCollectData.clickCollectSlotRequired;
  }
}
