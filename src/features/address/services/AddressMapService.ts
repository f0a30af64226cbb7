import { type GeocodeResponse, getGeocodeGoogleMapsResults } from '@/api/geocoding';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';

/** Asks the map about a text, or about a point written "latitude,longitude". */
export const AddressMapService = {
  /** In the Broadleaf root a failure is no answer; in the other one it reaches the caller. */
  async getGeocodeGoogleMapsResults(query: string): Promise<GeocodeResponse | undefined> {
    try {
      return await getGeocodeGoogleMapsResults(query);
    } catch (error) {
      if (isHybris) throw error;
      Logger.debug('The map did not answer', error);
      return undefined;
    }
  },
};
