import type { ConceptImages } from './ConceptImageKey';
import { conceptImages } from './conceptImages';

/** The running concept's own pictures; a key for which it has none is missing. */
export const ConceptOverrides = new Proxy({} as ConceptImages, {
  get: (_, name) => conceptImages()[name as keyof ConceptImages],
});
