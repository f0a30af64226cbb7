import { offeredCountries } from '@/features/session/offeredCountries';
import { LocaleService } from '@/i18n/LocaleService';
import type { Place } from '../area/PlaceList';

/** Countries of this brand, for the billing address. */
export function billingCountries(): Place[] {
  const { language } = LocaleService.current();
  return offeredCountries().map(({ country, ...names }) => ({
    code: country.toUpperCase(),
    name: names[language],
  }));
}
