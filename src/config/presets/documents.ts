import { BuildConfig } from '@/platform/BuildConfig';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { mergeDeep } from '@/utils/mergeDeep';
import type { Configuration } from '../configuration';
import type { ConceptCode, CountryCode } from '../countries';
import { conceptSettings, type Environment } from './conceptSettings';
import { countrySettings } from './countrySettings';
import { onBoth, service, shopPage } from './services';

/** Countries as the search indexes write them. */
const INDEX_COUNTRY: Partial<Record<CountryCode, string>> = { ae: 'uae', kw: 'kwt' };

function searchIndexes(concept: string, country: CountryCode, environment: Environment) {
  const index = `${environment}_${INDEX_COUNTRY[country] ?? country}_${concept}`;
  return {
    productIndex: `${index}_Product`,
    favouritesProductIndex: `${index}_Product`,
    categoryIndex: `${index}_Category`,
    querySuggestionIndex: `${index}_query_suggestions`,
    territorySearchQuerySuggestionIndex: `${index}_Product_query_suggestions`,
  };
}

function recommendationTemplates(concept: string) {
  const template = (page: string, number: number) => `${concept.toUpperCase()}_${page}-${number}`;
  return {
    preBasket1: template('CART', 1),
    preBasket2: template('CART', 3),
    templates: {
      basket: template('CART', 2),
      home: template('HOME', 4),
      thankYou: template('CONF', 1),
      thankyouAnonymous: template('CONF', 2),
      customerTPL: template('PROD', 2),
      youMayLikeTPL: template('PROD', 3),
      mpProductRecommendation: template('PROD', 4),
    },
  };
}

/** Pages of the web shop that the app opens. */
function webPages(country: CountryCode) {
  const page = (path: string) => shopPage(country, path);
  return {
    htmlDomainName: page(''),
    catalogUrl: page('/catalogue'),
    blogUrl: page('/blog'),
    clickCollectLink: page('/click-and-collect'),
    helpCentreLink: page('/help'),
    helpCentreRevampLink: page('/help?look=new'),
    helpReturnLink: page('/help/returns'),
    helpReturnRevampLink: page('/help/returns?look=new'),
    helpShippingLink: page('/help/shipping'),
    helpShippingRevampLink: page('/help/shipping?look=new'),
    returnProcessLink: page('/help/how-to-return'),
    returnProcessRevampLink: page('/help/how-to-return?look=new'),
    contactUsUrl: page('/contact-us'),
    contactUsRevampUrl: page('/contact-us?look=new'),
    privacyPolicyUrl: page('/privacy-policy'),
    privacyPolicyRevampUrl: page('/privacy-policy?look=new'),
    termsAndConditionsUrl: page('/terms-and-conditions'),
    termsAndConditionsRevampUrl: page('/terms-and-conditions?look=new'),
    vizuRurazoUrl: page('/sustainability'),
    bankEmiDetailsUrl: page('/instalments'),
    giftCardNavigationData: '/gift-cards',
    giftCardUrl: page('/gift-card/terms'),
    giftCardRevampUrl: page('/gift-card/terms?look=new'),
    ovantiPopUpTnCLink: page('/program-rules'),
    staticWebUrls: { 'staticWebContent-sizes': page('/size-charts') },
  };
}

function tamaraPage(country: CountryCode) {
  const inLanguage = (language: string) =>
    `${BuildConfig.PAGES_BASE_URL}/tamara/info?country=${country}&lang=${language}&price=`;
  return { en: inLanguage('en'), ar: inLanguage('ar') };
}

/** Each container's id has six letters for concept, country, phone and language. */
function tagContainers(concept: string, country: CountryCode) {
  const shop = CONCEPT_NAMES[concept].brand + country;
  const container = (phone: string, language: string) => `GTM-${(shop + phone + language).toUpperCase()}`;
  return {
    isEnabled: onBoth(true),
    containerId: {
      ios: { en: container('i', 'e'), ar: container('i', 'a') },
      android: { en: container('a', 'e'), ar: container('a', 'a') },
    },
  };
}

function accounts(concept: string, country: CountryCode) {
  const site = concept + country;
  const catalogue = concept === 'zento' ? 'zentofashion' : concept;
  return {
    applicationId: `${concept}-${country}`,
    blcAppId: `${concept}-${country}`,
    broadleafClientId: `${site}-app`,
    segmentVoucherDeliveryKey: `${site}-segmentvoucher`,
    monetate: { channelId: `a-5f1c2d3e/d/${concept}.varnelgroup.example` },
    bloomreachConfig: {
      domainKey: catalogue,
      domainKey_ar: `${catalogue}_ar`,
      catalog_views: catalogue,
      catalog_views_en: catalogue,
      catalog_views_ar: `${catalogue}_ar`,
      view_id: country,
      appUrl: shopPage(country).en,
    },
    // Each root spells the switches in its own way.
    bloomReachCdpConfig: {
      isBloomReachEnabled: true,
      isBloomreachEnabled: true,
      isBloomReachAppInboxEnabled: true,
      isBloomreachInboxEnabled: true,
      projectToken: BuildConfig.BLOOMREACH_PROJECT_TOKEN,
      authorizationToken: BuildConfig.BLOOMREACH_AUTHORIZATION_TOKEN,
      baseUrl: `${service('bloomreach')}/cdp`,
    },
    queueItEngineConfig: onBoth({
      clientId: 'varnelgroup',
      eventOrAlias: '',
      layoutName: '',
      arabicLang: `ar-${country.toUpperCase()}`,
    }),
  };
}

/** Test environments have no product analytics and no captcha. */
const environmentSettings: Record<Environment, Configuration> = {
  prod: { xEnv: 'prod', recaptchaConfig: { isCaptchaEnabled: true } },
  uat: {
    xEnv: 'uat',
    staticPageUatCredentials: BuildConfig.STATIC_PAGE_UAT_CREDENTIALS,
    posthogModule: { isEnabled: false },
  },
};

/** The built-in document of one concept in one country. */
export const documentOf = (
  concept: ConceptCode,
  country: CountryCode,
  environment: Environment,
): Configuration =>
  mergeDeep(
    countrySettings(country),
    webPages(country),
    accounts(concept, country),
    {
      algolia: searchIndexes(concept, country, environment),
      strands: recommendationTemplates(concept),
      gtm: tagContainers(concept, country),
      tamaraWidgetLink: tamaraPage(country),
    },
    environmentSettings[environment],
    conceptSettings(concept, environment),
  );
