import { hostConstants } from './hostModule';

/** The update service's key for "hybris/zento/production/android". Keys are secrets of the build. */
export const deploymentKey = (place: string): string =>
  hostConstants('BuildConfiguration').DEPLOYMENT_KEYS?.[place] ?? '';
