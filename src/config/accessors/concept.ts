import { LocaleService } from '@/i18n/LocaleService';
import { Device } from '@/platform/Device';
import { byName, flagSetting, inList, join, textSetting, values, withPaths } from '../accessor';
import { getConceptName } from '../build';
import { COUNTRY_FACTS, type CountryCode, supportedCountriesBasedOnConcept } from '../countries';
import { getLanguage, isEnglishLanguage } from '../reading';

const getCountryCode = (): CountryCode => LocaleService.current().country;
const countryFacts = () => COUNTRY_FACTS[getCountryCode()];

const isConcept = (concept: string) => (): boolean => getConceptName() === concept;
const isCountry = (country: CountryCode) => (): boolean => getCountryCode() === country;

const conceptPictures = textSetting('conceptImageUrl');

export const conceptAccessors = join(
  {
    supportedCountriesBasedOnConcept,
    getConceptName,
    getConceptNameForBRFilter: textSetting('conceptNameForBRFilter'),
    getConceptNameForProductData: textSetting('conceptNameForProductData'),
    getAppId: (): string => (Device.os === 'ios' ? 'IPHONE' : 'ANDROID'),
    getSiteId: (): string => getConceptName() + getCountryCode(),
    getClientId: textSetting('clientId'),
    /** Opens a concept's own app when a path is appended. */
    getUrlSchemeForConcept: byName('conceptUrlSchemes', ''),
    constructDynamicURL: withPaths(
      'conceptImageUrl',
      (concept: string, language: string) =>
        `${conceptPictures()}/${concept.toLowerCase()}/logo_${language}.png`,
    ),

    isConceptTillo: isConcept('tillo'),
    isConceptPellan: isConcept('pellan'),
    isConceptVoltari: isConcept('voltari'),
    isConceptDovrin: isConcept('dovrin'),
    isConceptZento: isConcept('zento'),
    isConceptRazzel: isConcept('razzel'),
    /** True for concepts whose products appear in Pellan's app. */
    isPellanSisterConcept: inList('pellanSisterConcepts'),
    /** True for concepts with their own app in the Gulf. */
    isGCCQRTConcept: inList('gccQrtConcepts'),
    /** True for concepts whose product links lead to Pellan's app. */
    isRedirectToPW: inList('conceptsRedirectedToPellan'),
    hasDvProductsOnConcept: flagSetting('dvProductsOnConcept'),
    shouldIgnoreConceptCheckForHomeProducts: flagSetting('shouldIgnoreConceptCheckForHomeProducts'),
    shouldShowConceptLogosInCartFlow: flagSetting('shouldShowConceptLogosInCartFlow'),

    getCountryCode,
    isCountryBahrain: isCountry('bh'),
    isCountryKuwait: isCountry('kw'),
    isCountryUAE: isCountry('ae'),
    isCountrySaudi: isCountry('sa'),
    isVatTerritoryEnabled: flagSetting('isVatTerritoryEnabled'),

    getLanguage,
    isEnglishLanguage,
    /** "en-AE" */
    getHeaderLocale: (): string => `${getLanguage()}-${getCountryCode().toUpperCase()}`,
    shouldBypassCountryLanguageSelection: flagSetting('shouldBypassCountryLanguageSelection'),
    shouldShowBLRLanguageWarning: flagSetting('shouldShowBLRLanguageWarning'),
    isArabicURLEnabled: flagSetting('isArabicURLenabled'),
    shouldReverseUrlListForArabic: flagSetting('shouldReverseUrlListForArabic'),

    getISOCurrencyCode: (): string => countryFacts().currency,
    getLocalisedCurrencyCode: (): string => countryFacts().currencySymbol[getLanguage()],
    isdCode: (): string => `+${countryFacts().isdCode}`,
    getPhoneNumberPlaceHolderCountryWise: textSetting('phoneNumberPlaceHolder'),
  },
  values({
    /** Pages are drawn by department. */
    isThemeSupport: flagSetting('isThemeSupport'),
  }),
);
