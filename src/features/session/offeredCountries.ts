import { ConfigHelper } from '@/config/ConfigHelper';
import { type CountryCode, sellsIn } from '@/config/countries';
import { installedApp, versionFile } from '@/config/versionFile';
import { isMarked } from '@/config/versionRules';
import { isHybris } from '@/root';
import { Images } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';

/** A country as the welcome screen offers it, in both languages side by side. */
export interface OfferedCountry {
  country: CountryCode;
  logo: Picture;
  en: string;
  ar: string;
}

const countryNames: Record<CountryCode, { en: string; ar: string }> = {
  ae: { en: 'UAE', ar: 'الإمارات' },
  bh: { en: 'Bahrain', ar: 'البحرين' },
  eg: { en: 'Egypt', ar: 'مصر' },
  in: { en: 'India', ar: 'الهند' },
  kw: { en: 'Kuwait', ar: 'الكويت' },
  om: { en: 'Oman', ar: 'عُمان' },
  qa: { en: 'Qatar', ar: 'قطر' },
  sa: { en: 'Saudi Arabia', ar: 'السعودية' },
};

/** Oman is open only while the version file says so. */
const isOpen = (country: CountryCode): boolean =>
  country !== 'om' || !isHybris || isMarked(versionFile.current(), 'isOmanSupported', installedApp());

const flagPicture = (country: CountryCode): Picture =>
  Images[`flag${country.toUpperCase() as Uppercase<CountryCode>}`];

/** Countries in which the concept sells. */
export function offeredCountries(): OfferedCountry[] {
  const concept = ConfigHelper.getConceptName();
  return ConfigHelper.supportedCountriesBasedOnConcept(concept)
    .map(({ code }) => code)
    .filter((country) => sellsIn(concept, country) && isOpen(country))
    .map((country) => ({ country, logo: flagPicture(country), ...countryNames[country] }));
}
