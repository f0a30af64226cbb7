import type { ImageSourcePropType } from 'react-native';
import { LocaleService } from '@/i18n/LocaleService';
import { Device } from '@/platform/Device';
import { entry, flag, holds, join, reads, text, values } from '../accessor';
import { brandPictures } from '../brandPictures';
import { getConceptName } from '../build';
import { currentThemeId } from '../conceptThemes';
import {
  COUNTRIES,
  COUNTRY_FACTS,
  type CountryCode,
  homeCountryOf,
  supportedCountriesBasedOnConcept,
} from '../countries';
import { getLanguage, isEnglishLanguage } from '../reading';

const getCountryCode = (): CountryCode => LocaleService.current().country;
const countryFacts = () => COUNTRY_FACTS[getCountryCode()];

const isConcept = (concept: string) => (): boolean => getConceptName() === concept;
const isCountry = (country: CountryCode) => (): boolean => getCountryCode() === country;
const countriesOf = (concept: string) => () => supportedCountriesBasedOnConcept(concept);

const conceptPictures = text('conceptImageUrl');
const picture = (concept: string, name: string, language: string): string =>
  `${conceptPictures()}/${concept.toLowerCase()}/${encodeURIComponent(name.toLowerCase())}_${language}.png`;

const BRANDS_IN_PELLAN = ['tillo', 'nuvella', 'razzel', 'fennick', 'ombrin', 'harvo'];

/** The logo of a sister brand, by the address of its page; empty for any other page. */
function getImageSrc(address: string): ImageSourcePropType | '' {
  const brand = address.split('/').pop()?.toLowerCase() ?? '';
  if (!BRANDS_IN_PELLAN.includes(brand)) return '';
  return brandPictures.current()?.[`${brand}PwBrandLogo${getLanguage().toUpperCase()}`] ?? '';
}

export const conceptAccessors = join(
  {
    supportedCountriesBasedOnConcept,
    getConcept: getConceptName,
    getConceptName,
    getConceptNameForBRFilter: text('conceptNameForBRFilter'),
    getConceptNameForProductData: text('conceptNameForProductData'),
    getAppId: (): string => (Device.os === 'ios' ? 'IPHONE' : 'ANDROID'),
    getSiteId: (): string => getConceptName() + getCountryCode(),
    getClientId: text('clientId'),
    /** Opens a concept's own app when a path is put behind it. */
    getUrlSchemeForConcept: entry('conceptUrlSchemes', ''),
    constructConceptDynamicURL: reads('conceptImageUrl', (name: string, language: string) =>
      picture(getConceptName(), name, language),
    ),
    constructDynamicURL: reads('conceptImageUrl', (concept: string, language: string) =>
      picture(concept, 'logo', language),
    ),
    getImageSrc,

    isConceptTillo: isConcept('tillo'),
    isConceptPellan: isConcept('pellan'),
    isConceptVoltari: isConcept('voltari'),
    isConceptDovrin: isConcept('dovrin'),
    isConceptZento: isConcept('zento'),
    isConceptNuvella: isConcept('nuvella'),
    isConceptRazzel: isConcept('razzel'),
    isConceptTokenised: flag('isConceptTokenised'),
    /** Its products are shown inside Pellan's app. */
    isPellanSisterConcept: holds('pellanSisterConcepts'),
    /** It has an app of its own in the Gulf. */
    isGCCQRTConcept: holds('gccQrtConcepts'),
    /** Its product links lead to Pellan's app. */
    isRedirectToPW: holds('conceptsRedirectedToPellan'),
    getDvProductsOnConcept: flag('dvProductsOnConcept'),
    shouldIgnoreConceptCheckForHomeProducts: flag('shouldIgnoreConceptCheckForHomeProducts'),
    shouldShowConceptLogosInCartFlow: flag('shouldShowConceptLogosInCartFlow'),

    getTilloSupportedCountries: countriesOf('tillo'),
    getPellanSupportedCountries: countriesOf('pellan'),
    getDvSupportedCountries: countriesOf('dovrin'),
    getKorviSupportedCountries: countriesOf('korvi'),
    getZentoSupportedCountries: countriesOf('zento'),
    getNuvellaSupportedCountries: countriesOf('nuvella'),
    getRazzelSupportedCountries: countriesOf('razzel'),

    getCountryCode,
    /** As the back end's table of locales writes it. */
    getCountryCodeAsPerDB: (country: string): string => country.toUpperCase(),
    countryDisplayName: text('countryDisplayName'),
    /** Where the concept is at home: stands in for a country in which it does not sell. */
    getDefaultLocale: () => ({ country: homeCountryOf(getConceptName()) }),
    getRegion: (): string => countryFacts().region,
    getStoreLocatorCountryCode: getCountryCode,
    isStoresByCountryShortCodeEnabled: flag('isStoresByCountryShortCodeEnabled'),
    isCountryBahrain: isCountry('bh'),
    isCountryKuwait: isCountry('kw'),
    isCountryOman: isCountry('om'),
    isCountryQatar: isCountry('qa'),
    isCountrySaudi: isCountry('sa'),
    isCountryUAE: isCountry('ae'),
    isKsa: isCountry('sa'),
    isKuwait: isCountry('kw'),
    isVatTerritoryEnabled: flag('isVatTerritoryEnabled'),

    getLanguage,
    isEnglishLanguage,
    /** "en-AE" */
    getHeaderLocale: (): string => `${getLanguage()}-${getCountryCode().toUpperCase()}`,
    shouldBypassCountryLanguageSelection: flag('shouldBypassCountryLanguageSelection'),
    shouldShowBLRLanguageWarning: flag('shouldShowBLRLanguageWarning'),
    isArabicURLenabled: flag('isArabicURLenabled'),
    shouldReverseUrlListForArabic: flag('shouldReverseUrlListForArabic'),

    getISOCurrencyCode: (): string => countryFacts().currency,
    getLocalisedCurrencyCode: (): string => countryFacts().currencySymbol[getLanguage()],
    getBLCAPICurrencyCode: (): string => countryFacts().currency,
    getCountrySpecificDecimalPlaces: (): number => countryFacts().decimals,
    isdCode: (): string => `+${countryFacts().isdCode}`,
    phoneNumberLength: (): number => countryFacts().phoneNumberLength,
    getFirstDigitOfPhoneNumber: text('firstDigitOfPhoneNumber'),
    getFirstDigitNonZero: flag('firstDigitNonZero'),
    getPhoneNumberPlaceHolderCountryWise: text('phoneNumberPlaceHolder'),
  },
  values({
    themeName: currentThemeId,
    /** Pages are drawn by department. */
    isThemeSupport: flag('isThemeSupport'),
    COUNTRY: () => COUNTRY_KEYS,
    countryCode: getCountryCode,
  }),
);

const COUNTRY_KEYS = Object.fromEntries(
  Object.keys(COUNTRIES).map((code) => [code.toUpperCase(), code]),
) as Record<Uppercase<CountryCode>, CountryCode>;
