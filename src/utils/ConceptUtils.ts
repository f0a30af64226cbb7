import { ConfigHelper } from '@/config/ConfigHelper';
import { CONCEPT_NAMES } from './conceptNames';

/** A brand's name in the shopper's language, by its code or name in any case; an unknown one as it is. */
const getConceptName = (concept = ''): string =>
  CONCEPT_NAMES[concept.toLowerCase()]?.[ConfigHelper.getLanguage()] ?? concept;

const getLocalizedConceptName = (): string => getConceptName(ConfigHelper.getConceptName());

export const ConceptUtils = {
  getConceptName,
  getLocalizedConceptName,
  /** The address of a concept's own logo; others keep the given one, which may be empty. */
  getConceptLogo(concept: string, address = ''): string {
    const code = concept.toLowerCase();
    return code in CONCEPT_NAMES
      ? ConfigHelper.constructDynamicURL(code, ConfigHelper.getLanguage())
      : address;
  },
};
