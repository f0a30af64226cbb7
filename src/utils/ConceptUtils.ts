import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CONCEPT_NAMES } from './conceptNames';

/** A brand's name in the shopper's language, by its code or name in any case; an unknown one as it is. */
const getConceptName = (concept: string): string =>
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
  /** The group's own address for its apps leads to the phone's store. */
  getAppStoreUrlForConcept(concept: string): string {
    const code = concept.toLowerCase();
    const phone = PlatformUtils.isIOS() ? 'ios' : 'android';
    return code in CONCEPT_NAMES ? `https://apps.varnelgroup.example/${phone}/${code}` : '';
  },
};
