import { getConceptName } from '@/config/build';
import type { ConceptImageKey, ConceptImages } from './ConceptImageKey';
import { conceptPaths } from './conceptPaths';
import { picturesAt } from './pictures';

const images = picturesAt<ConceptImageKey>;
const { tillo, pellan, korvi, nuvella, razzel, zento, dovrin } = conceptPaths;

const newTilloLogo = 'concepts/tillo-images/header_logo_revmap_en';

const voltariLogo = 'concepts/voltari-images/logo_en';
const voltariBanner = 'concepts/voltari-images/placeholder-visual';

export const imagesByConcept: Record<string, ConceptImages> = {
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
};

const none: ConceptImages = {};

export const conceptImages = (): ConceptImages => imagesByConcept[getConceptName()] ?? none;
