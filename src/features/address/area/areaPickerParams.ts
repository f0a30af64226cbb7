import type { Area } from '../models/Area';
import type { Place } from './PlaceList';

export interface AreaPickerParams {
  /** Offers only regions that large items can go to. */
  isForLargeItems?: boolean;
  selectedRegion?: Place;
  /** Called once with the chosen area, which also names its region. */
  onCallback?: (area: Area) => unknown;
  onCancel?: () => void;
  /** Countries, then their states. */
  isForBilling?: boolean;
  /** "city" when the region is known. */
  firstStep?: 'region' | 'city';
  /** True when the choice becomes the delivery area. */
  isForDeliveryArea?: boolean;
}
