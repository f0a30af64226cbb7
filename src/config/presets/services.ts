import { BuildConfig } from '@/platform/BuildConfig';

const originOf = (address: string): string => /^https?:\/\/[^/]+/.exec(address)?.[0] ?? '';

export const origin = originOf(BuildConfig.API_BASE_URL);

export const pagesOrigin = originOf(BuildConfig.PAGES_BASE_URL);

/** Addresses of the outside services beside the gateway, until a remote configuration names the real ones. */
export const service = (name: string): string => `${origin}/svc/${name}`;

export const shopHost = service('commerce');

/** The web shop's pages have another origin than the app. */
export const webShop = `${BuildConfig.PAGES_BASE_URL}/shop`;

/** The survey about a visit to a store. */
export const storeSurvey = `${BuildConfig.PAGES_BASE_URL}/survey`;

/** The page of the web shop in each language. */
export const shopPage = (country: string, path = '') => ({
  en: `${webShop}/${country}/en${path}`,
  ar: `${webShop}/${country}/ar${path}`,
});

export const picture = (name: string): string => `${service('images')}/${name}`;

/** A value that iOS and Android share. */
export const onBoth = <Value>(value: Value) => ({ ios: value, android: value });
