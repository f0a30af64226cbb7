import { BuildConfig } from '@/platform/BuildConfig';

/** The concept that this build serves, as a lower-case code. */
export const getConceptName = (): string => BuildConfig.CONCEPT.toLowerCase();

export const isDebugBuild = (): boolean => BuildConfig.SCHEME === 'debug';

const NAMED_BY_TERRITORY: Record<string, string> = {
  zento: 'zentoae',
  dovrin: 'dovrinae',
  ombrin: 'ombrinae',
};

/** The build's environment name, under which a concept's pictures and placeholder glyph are kept. */
export const conceptBuildName = (): string => NAMED_BY_TERRITORY[getConceptName()] ?? getConceptName();
