import { offeredCountries } from '@/features/session/offeredCountries';
import { LocaleService } from '@/i18n/LocaleService';

/** Countries of this brand, for the billing address. */
export function billingCountries(): { label: string; value: string }[] {
  const { language } = LocaleService.current();
  return offeredCountries().map(({ country, ...names }) => ({
    label: names[language],
    value: country.toUpperCase(),
  }));
}
