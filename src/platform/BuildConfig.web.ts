import type { BuildValues } from './BuildValues';
import { sandboxBuild } from './browser/sandboxBuild';
import { visit } from './browser/visit';

/** In the browser the sandbox replaces every outside service, on the page's own origin. */
export const BuildConfig: BuildValues = {
  CONCEPT: visit.concept,
  SCHEME: __DEV__ ? 'debug' : 'release',
  ...sandboxBuild(globalThis.location?.origin ?? 'http://localhost'),
};
