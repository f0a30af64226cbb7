import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CONCEPT_NAMES } from './conceptNames';

/** The group's own address for its apps leads to the phone's store. */
const storePages = (phone: 'ios' | 'android') =>
  Object.fromEntries(
    Object.keys(CONCEPT_NAMES).map((concept) => [
      concept,
      `https://apps.varnelgroup.example/${phone}/${concept}`,
    ]),
  );

const StoreUrl = { iOS: storePages('ios'), android: storePages('android') };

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
  getAppStoreUrlForConcept: (concept: string = ConfigHelper.getConceptName()): string =>
    StoreUrl[PlatformUtils.isIOS() ? 'iOS' : 'android'][concept.toLowerCase()] ?? '',
};
