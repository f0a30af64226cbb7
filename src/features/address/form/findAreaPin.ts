import { geocode } from '@/api/geocoding';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { Logger } from '@/utils/Logger';
import type { Area } from '../models/Area';
import type { Pin } from './AddressValues';

/** A pin in the middle of the area, until the shopper puts it at the door. */
export async function findAreaPin(area: Area): Promise<Pin | undefined> {
  const formattedAddress = [area.name, area.regionName].join(I18nService.t('common:comma'));
  const [latitude, longitude] = [Number(area.latitude), Number(area.longitude)];
  if (latitude && longitude) return { latitude, longitude, formattedAddress };
  if (!ConfigHelper.isMapsReverseGeoCodingEnabled()) return undefined;
  try {
    const { countryCode } = LocaleService.current();
    // Places abroad may have the same name.
    const result = (await geocode(formattedAddress)).find(({ address_components }) =>
      address_components.some(
        ({ types, short_name }) => types.includes('country') && short_name === countryCode,
      ),
    );
    if (!result) return undefined;
    const { lat, lng } = result.geometry.location;
    return { latitude: lat, longitude: lng, formattedAddress: result.formatted_address };
  } catch (error) {
    Logger.info('An area was not found on the map', error);
    return undefined;
  }
}
