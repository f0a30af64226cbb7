import { getConceptName } from '@/config/build';
import type { ConceptCode } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import type { ConceptImages } from './ConceptImageKey';
import { conceptPaths, conceptPictures as images, listPaths } from './conceptPaths';

const { tillo, pellan, korvi, nuvella, razzel, zento, dovrin } = conceptPaths;

/** A concept without pictures of its own shows the logos that other brands' screens have of it. */
export const imagesByConcept: Record<ConceptCode, ConceptImages> = {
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
  ombrin: images({
    ...listPaths('ombrinae-images', 'obae'),
    splashImage: 'concepts/ombrinae-images/logo_white_en',
    splashImageAr: 'concepts/ombrinae-images/logo_white_ar',
    splashScreenImage: 'concepts/ombrinae-images/splash_Icon',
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
  zento: images(zento),
  dovrin: images(dovrin),
  voltari: {},
};

/** India's shop has its logo in English only. */
const ombrinInIndia = images({
  logo: 'concepts/ombrinin-images/logo_en',
  logoAr: 'concepts/ombrinin-images/logo_en',
  splashImage: 'concepts/ombrinin-images/logo_en',
  splashImageAr: 'concepts/ombrinin-images/logo_en',
  splashScreenImage: 'concepts/ombrinin-images/splash',
});

export function conceptImages(): ConceptImages {
  const concept = getConceptName();
  const isIndia = concept === 'ombrin' && LocaleService.current().country === 'in';
  return isIndia ? ombrinInIndia : imagesByConcept[concept];
}
