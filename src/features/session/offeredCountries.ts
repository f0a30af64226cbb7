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

const ARABIC_NAMES: Record<CountryCode, string> = {
  ae: 'الإمارات',
  bh: 'البحرين',
  eg: 'مصر',
  in: 'الهند',
  kw: 'الكويت',
  om: 'عُمان',
  qa: 'قطر',
  sa: 'السعودية',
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
    .filter(({ code }) => sellsIn(concept, code) && isOpen(code))
    .map(({ code, name }) => ({ country: code, logo: flagPicture(code), en: name, ar: ARABIC_NAMES[code] }));
}
