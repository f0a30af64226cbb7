import { conceptBuildName } from '@/config/build';
import { LocaleService } from '@/i18n/LocaleService';
import type { ConceptImageKey, ConceptImages } from './ConceptImageKey';
import { conceptPaths, listPaths } from './conceptPaths';
import { picturesAt } from './pictures';

const images = picturesAt<ConceptImageKey>;
const { tillo, pellan, korvi, nuvella, razzel, zento, dovrin } = conceptPaths;

export const imagesByConcept: Record<string, ConceptImages> = {
  tillo: images({
    ...tillo,
    placeHolderImage: 'concepts/tillo-images/tillo-placeholder',
  }),
  pellan: images({
    ...pellan,
    placeHolderImage: 'concepts/pellan-images/pellan-placeholder',
  }),
  korvi: images({
    ...korvi,
    placeHolderImage: 'concepts/korvi-images/korvi-placeholder',
  }),
  ombrinae: images({
    ...listPaths('ombrinae-images', 'obae'),
    splashImage: 'concepts/ombrinae-images/logo_white_en',
    splashImageAr: 'concepts/ombrinae-images/logo_white_ar',
    splashScreenImage: 'concepts/ombrinae-images/splash_Icon',
  }),
  /** India's shop has its logo in English only. */
  ombrinin: images({
    logo: 'concepts/ombrinin-images/logo_en',
    logoAr: 'concepts/ombrinin-images/logo_en',
    splashImage: 'concepts/ombrinin-images/logo_en',
    splashImageAr: 'concepts/ombrinin-images/logo_en',
    splashScreenImage: 'concepts/ombrinin-images/splash',
  }),
  nuvella: images({
    ...nuvella,
    placeHolderImage: 'concepts/nuvella-images/nuvella-placeholder',
  }),
  fennick: images({
    ...listPaths('fennick-images', 'fkae'),
    splashImage: 'concepts/fennick-images/logo_white_en',
    splashImageAr: 'concepts/fennick-images/logo_white_ar',
    splashScreenImage: 'concepts/fennick-images/splashScreenFennick',
  }),
  razzel: images({
    ...razzel,
    placeHolderImage: 'concepts/razzel-images/razzel-placeholder',
  }),
  zentoae: images(zento),
  dovrinae: images(dovrin),
};

/** Pictures of the build's environment; where it has none, those of Ombrin's Gulf shops. */
export function conceptImages(): ConceptImages {
  const environment = conceptBuildName();
  const isIndia = environment === 'ombrinae' && LocaleService.current().country === 'in';
  return imagesByConcept[isIndia ? 'ombrinin' : environment] ?? imagesByConcept.ombrinae;
}
