import type { StoreModel } from '@/models/StoreModel';
import type { CollectionPoint, ShippingTypeName } from '../collectionPoints';
import type { FodelStation } from '../models/FodelStation';

interface Money {
  value: number;
}

/** Delivery data that the list needs. */
export interface PointTerms {
  collectionPointPartnerDetails?: {
    appKey?: string;
    baseUrl?: string;
    country?: string;
    collectionDeliveryCost?: Money;
    freeDeliveryThreshold?: Money;
  };
}

/** Called with a store's code, or a partner's record. The screens close themselves. */
export type OnPointChosen = (storeCode: string | undefined, station: FodelStation | undefined) => void;

export interface CollectionPointListParams {
  /** Opens the search for a place at once. */
  shouldShowPlaceSearchScreen?: boolean;
  shippingDetails?: PointTerms;
  clickCollectStores?: StoreModel[];
  screenType?: ShippingTypeName;
  onClickCollectStoreCallback: OnPointChosen;
  /** Fetches when an order would be ready at a place. */
  onPreview?: (place: CollectionPoint) => void;
}
