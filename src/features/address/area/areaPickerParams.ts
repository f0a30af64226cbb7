import type { Area } from '../models/Area';
import type { Place } from './PlaceList';

export interface AreaPickerParams {
  /** Offers only regions that large items can go to. */
  isForLargeItems?: boolean;
  selectedRegion?: Place;
  /** Called once with the chosen area, which also names its region. */
  onCallback?: (area: Area) => unknown;
  onCancelCallBack?: () => void;
  /** False for a billing address: countries, then their states. */
  isAddingShippingAddress?: boolean;
  /** The first step; "city" when the region is known. */
  value?: 'region' | 'city';
  /** True when a page asks where to deliver. */
  isFfsAreaSelection?: boolean;
}
