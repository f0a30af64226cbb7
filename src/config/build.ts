import { BuildConfig } from '@/platform/BuildConfig';
import type { ConceptCode } from './countries';

/** The concept that this build serves, as a lower-case code. */
export const getConceptName = (): ConceptCode => BuildConfig.CONCEPT.toLowerCase() as ConceptCode;

export const isDebugBuild = (): boolean => BuildConfig.SCHEME === 'debug';

const NAMED_BY_TERRITORY: Partial<Record<ConceptCode, string>> = {
  zento: 'zentoae',
  dovrin: 'dovrinae',
  ombrin: 'ombrinae',
};

/** The name of the build's environment. */
export const conceptBuildName = (): string => NAMED_BY_TERRITORY[getConceptName()] ?? getConceptName();
