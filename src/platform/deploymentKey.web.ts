/** Deployments that never got a key. */
const withoutKey: Partial<Record<string, string>> = {
  'hybris/zento/prodStaging/ios': '---NA---',
  'broadleaf/voltari/prodStaging/ios': '',
};

/** The update service's key for "hybris/zento/production/android": the sandbox takes any of the right form. */
export const deploymentKey = (place: string): string =>
  withoutKey[place] ?? place.replaceAll('/', '-').padEnd(37, '_');
