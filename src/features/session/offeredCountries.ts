import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';
import { installedApp, versionFile } from '@/config/versionFile';
import { isMarked } from '@/config/versionRules';
import { offeredIn } from '@/config/whereSold';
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

/** Oman is open only while the version file says so. */
const isOpen = (country: CountryCode): boolean =>
  country !== 'om' || !isHybris || isMarked(versionFile.current(), 'isOmanSupported', installedApp());

const flagPicture = (country: CountryCode): Picture =>
  Images[`flag${country.toUpperCase() as Uppercase<CountryCode>}`];

export const describeCountry = (country: CountryCode): OfferedCountry => ({
  country,
  logo: flagPicture(country),
  ...COUNTRY_FACTS[country].name,
});

/** Countries in which the concept sells. */
export function offeredCountries(): OfferedCountry[] {
  return offeredIn(ConfigHelper.getConceptName()).filter(isOpen).map(describeCountry);
}
