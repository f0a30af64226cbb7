import { mergeDeep } from '@/utils/mergeDeep';
import { frozen } from './frozen';
import { getConfigFromLocalFiles } from './presets/localFiles';

export type Configuration = Record<string, unknown>;

let mergedConfiguration: Configuration | undefined;

/** The configuration that the app runs on: merged at launch, the built-in documents until then. */
export const configuration = {
  current: (): Configuration => mergedConfiguration ?? getConfigFromLocalFiles(),
  /** Without a document the built-in settings apply again. */
  use(document?: Configuration): void {
    mergedConfiguration = document && frozen(document);
  },
  /** Changes single settings until the next launch. */
  change(settings: Configuration): void {
    configuration.use(mergeDeep(configuration.current(), settings));
  },
};
