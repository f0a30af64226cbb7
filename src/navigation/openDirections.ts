import { ConfigHelper } from '@/config/ConfigHelper';
import type { Position } from '@/platform/PositionTypes';
import { isPlace } from '@/utils/distance';
import { openExternalUrl } from './otherApps';

const coordinates = ({ latitude, longitude }: Position): string => `${latitude},${longitude}`;

/** Address of the route to a place, from another one or from the phone's position. Empty without a place. */
const directionsTo = (to?: Partial<Position>, from?: Position): string =>
  isPlace(to)
    ? `${ConfigHelper.getGoogleUrl()}&origin=${from ? coordinates(from) : ''}&destination=${coordinates(to)}`
    : '';

/** Shows the way in the phone's maps app. */
export const openDirections = (to?: Partial<Position>, from?: Position): Promise<unknown> =>
  openExternalUrl(directionsTo(to, from));
