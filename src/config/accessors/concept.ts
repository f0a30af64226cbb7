import { LocaleService } from '@/i18n/LocaleService';
import { Device } from '@/platform/Device';
import { join, setting, values, withPaths } from '../accessor';
import { getConceptName } from '../build';
import { COUNTRY_FACTS, type ConceptCode, type CountryCode } from '../countries';
import { getLanguage } from '../reading';

const getCountryCode = (): CountryCode => LocaleService.current().country;
const countryFacts = () => COUNTRY_FACTS[getCountryCode()];

const isConcept = (concept: ConceptCode) => (): boolean => getConceptName() === concept;
const isCountry = (country: CountryCode) => (): boolean => getCountryCode() === country;

const conceptPictures = setting.text('conceptImageUrl');

export const conceptAccessors = join(
  {
    getConceptName,
    getConceptNameForBRFilter: setting.text('conceptNameForBRFilter'),
    getConceptNameForProductData: setting.text('conceptNameForProductData'),
    getAppId: (): string => (Device.os === 'ios' ? 'IPHONE' : 'ANDROID'),
    getSiteId: (): string => getConceptName() + getCountryCode(),
    getClientId: setting.text('clientId'),
    /** Opens a concept's own app when a path is appended. */
    getUrlSchemeForConcept: setting.byName('conceptUrlSchemes', ''),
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
    isPellanSisterConcept: setting.inList('pellanSisterConcepts'),
    /** True for concepts with their own app in the Gulf. */
    isGCCQRTConcept: setting.inList('gccQrtConcepts'),
    /** True for concepts whose product links lead to Pellan's app. */
    isRedirectToPW: setting.inList('conceptsRedirectedToPellan'),
    hasDvProductsOnConcept: setting.flag('dvProductsOnConcept'),
    shouldIgnoreConceptCheckForHomeProducts: setting.flag('shouldIgnoreConceptCheckForHomeProducts'),
    shouldShowConceptLogosInCartFlow: setting.flag('shouldShowConceptLogosInCartFlow'),

    getCountryCode,
    isCountryBahrain: isCountry('bh'),
    isCountryKuwait: isCountry('kw'),
    isCountryUAE: isCountry('ae'),
    isCountrySaudi: isCountry('sa'),
    isVatTerritoryEnabled: setting.flag('isVatTerritoryEnabled'),

    getLanguage,
    /** "en-AE" */
    getHeaderLocale: (): string => `${getLanguage()}-${getCountryCode().toUpperCase()}`,
    shouldBypassCountryLanguageSelection: setting.flag('shouldBypassCountryLanguageSelection'),
    shouldShowBLRLanguageWarning: setting.flag('shouldShowBLRLanguageWarning'),
    isArabicURLEnabled: setting.flag('isArabicURLenabled'),
    shouldReverseUrlListForArabic: setting.flag('shouldReverseUrlListForArabic'),

    getISOCurrencyCode: (): string => countryFacts().currency,
    getLocalisedCurrencyCode: (): string => countryFacts().currencySymbol[getLanguage()],
    isdCode: (): string => `+${countryFacts().isdCode}`,
    getPhoneNumberPlaceHolderCountryWise: setting.text('phoneNumberPlaceHolder'),
  },
  values({
    /** Pages are drawn by department. */
    isThemeSupport: setting.flag('isThemeSupport'),
  }),
);
