import { getConceptName } from '@/config/build';
import type { ConceptCode } from '@/config/countries';
import type { ConceptImages } from './ConceptImageKey';
import { conceptPaths, conceptPictures as images } from './conceptPaths';

const { tillo, pellan, korvi, nuvella, razzel, zento, dovrin } = conceptPaths;

const newTilloLogo = 'concepts/tillo-images/header_logo_revmap_en';

const voltariLogo = 'concepts/voltari-images/logo_en';
const voltariBanner = 'concepts/voltari-images/placeholder-visual';

/** Concepts without pictures of their own show the logos that other brands' screens have of them. */
export const imagesByConcept: Record<ConceptCode, ConceptImages> = {
  voltari: images({
    logo: voltariLogo,
    logoAr: voltariLogo,
    splashImage: voltariLogo,
    splashImageAr: voltariLogo,
    logoHeader: 'concepts/voltari-images/voltari_header_logo_black',
    placeHolderImage: 'concepts/voltari-images/placeholder',
    placeHolderImageVisualEN: voltariBanner,
    placeHolderImageVisualAR: voltariBanner,
    splashScreenImage: 'concepts/voltari-images/voltari_splash_3x',
  }),
  zento: images({
    ...zento,
    logoRevamp: 'concepts/zentoae-images/logorevamp_en',
    logoRevampAr: 'concepts/zentoae-images/logorevamp_ar',
  }),
  dovrin: images(dovrin),
  pellan: images(pellan),
  tillo: images({
    ...tillo,
    logoRevamp: newTilloLogo,
    logoRevampAr: newTilloLogo,
    tickImg: 'concepts/tillo-Revamp/checkmarkCircle',
    van: 'concepts/tillo-Revamp/van',
  }),
  razzel: images(razzel),
  nuvella: images(nuvella),
  korvi: images(korvi),
  ombrin: {},
  fennick: {},
};

export const conceptImages = (): ConceptImages => imagesByConcept[getConceptName()];
