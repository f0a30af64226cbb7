import type { AddressComponent, GeocodeResult } from '@/api/geocoding';
import { FormUtils } from '@/components/form/FormUtils';
import { Logger } from '@/utils/Logger';
import { AddressMapService } from './services/AddressMapService';

export interface MapLocation {
  longitude: number;
  /** Spelled so wherever a pin is handed on. 0 means that there is none. */
  lattitude: number;
  formattedAddress: string;
}

export interface MapLocationDetails {
  area: string;
  areaShortName: string;
  emirate: string;
  emirateShortName: string;
  placeId?: string;
}

const find = ({ address_components }: GeocodeResult, ...types: string[]): AddressComponent | undefined =>
  address_components.find((component) => component.types.some((type) => types.includes(type)));

function locationOf(result: GeocodeResult) {
  const emirateData = find(result, 'locality', 'administrative_area_level_1');
  const area = find(result, 'neighborhood', 'political');
  const { lat, lng } = result.geometry.location;
  const location: MapLocation = {
    longitude: lng,
    lattitude: lat,
    formattedAddress: result.formatted_address,
  };
  const locationDetails: MapLocationDetails = {
    area: area?.long_name ?? '',
    areaShortName: area?.short_name ?? '',
    emirate: emirateData?.long_name ?? '',
    emirateShortName: emirateData?.short_name ?? '',
  };
  return { location, emirateData, locationDetails };
}

/** What both roots ask of an address. */
export const sharedAddressUtils = {
  /** Finds an address text on the map. A place that nobody knows leaves the form as it is. */
  async getLatAndLongFromAddress(text?: string, onDetails?: (details: MapLocationDetails) => void) {
    if (!text) return undefined;
    try {
      const answer = await AddressMapService.getGeocodeGoogleMapsResults(text);
      const [result] = answer?.data.results ?? [];
      if (!result) return undefined;
      const found = locationOf(result);
      onDetails?.(found.locationDetails);
      return found;
    } catch (error) {
      Logger.info('A place was not found', error);
      return undefined;
    }
  },
  addressLine2RegExp: (): RegExp => FormUtils.addressRegex,
  /** Four letters and four digits. */
  shortNationalAddressRegExp: (): RegExp => /^[A-Z]{4}\d{4}$/,
  addressLine2InputType: () => 'default' as const,
};
