import { hostConstants } from './hostModule';

interface Keys {
  DEPLOYMENT_KEYS: Partial<Record<string, string>>;
}

/** The update service's key for "hybris/zento/production/android". Keys are secrets of the build. */
export const deploymentKey = (place: string): string =>
  hostConstants<Keys>('BuildConfiguration').DEPLOYMENT_KEYS?.[place] ?? '';
