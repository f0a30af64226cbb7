import { ConfigHelper } from '@/config/ConfigHelper';
import { isPlace, type Place } from '@/utils/distance';
import { openExternalUrl } from './otherApps';

const coordinates = ({ latitude, longitude }: Place): string => `${latitude},${longitude}`;

/** Address of the route to a place, from another one or from the phone's position. Empty without a place. */
const directionsTo = (to?: Partial<Place>, from?: Place): string =>
  isPlace(to)
    ? `${ConfigHelper.getGoogleUrl()}&origin=${from ? coordinates(from) : ''}&destination=${coordinates(to)}`
    : '';

/** Shows the way in the phone's maps app. */
export const openDirections = (to?: Partial<Place>, from?: Place): Promise<unknown> =>
  openExternalUrl(directionsTo(to, from));
