import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { Images, imageNamed } from './Images';
import type { Picture } from './Picture';

interface Place {
  country: string;
  language: string;
}

interface Size {
  height: number;
  width: number;
}

/** Room that a concept's sign takes beside products and orders. */
const signSizes: Record<string, Size> = {
  tillo: { height: 28, width: 101 },
  korvi: { height: 36, width: 36 },
  dovrin: { height: 32, width: 149 },
  ombrin: { height: 30, width: 85 },
  zento: { height: 31, width: 65 },
  nuvella: { height: 28, width: 182 },
  fennick: { height: 29, width: 110 },
  razzel: { height: 34, width: 80 },
  harvo: { height: 28, width: 185 },
};

/** Tillo's shops in Bahrain go by the name of Nuvella. */
const brandIn = (concept: string, country: string): string =>
  country.toLowerCase() === 'bh' && concept.toLowerCase() === 'tillo' ? 'nuvella' : concept.toLowerCase();

function conceptImageName(prefix: string, concept?: string, place?: Place): string {
  if (!concept || !place) return '';
  const { country, language } = place;
  if (country.toLowerCase() === 'in' && concept.toLowerCase() === 'ombrin') return 'ombrinIN';
  return prefix + brandIn(concept, country) + language.toUpperCase();
}

const isDovrinName = (name: string): boolean => {
  const plain = name.toLowerCase().replace(/\s/g, '');
  return plain === 'dovrin' || plain === CONCEPT_NAMES.dovrin.ar;
};

export const ImageUtils = {
  getConceptSvgLogoSize(concept = ''): Size {
    const name = concept.toLowerCase();
    if (name === 'pellan') return { height: 21, width: PlatformUtils.isIOS() ? 140 : 110 };
    return Object.hasOwn(signSizes, name) ? signSizes[name] : { height: 32, width: 32 };
  },
  /** Names in `Images`, to be read through `imageNamed`. */
  getConceptIconResource: (concept?: string, place?: Place): string => conceptImageName('', concept, place),
  getOvantiPayBrandIcon: (concept?: string, place?: Place): string =>
    conceptImageName('ovantiPay_', concept, place),
  getFlagImageNameForCountry: (country: string): string => `flag${country.toUpperCase()}`,
  getParticipatingBrandsImageName: ({ language }: Place): string =>
    `participatingBrands${language.toUpperCase()}`,
  getBrandFavIcon: (concept: string, { country }: Place): Picture | undefined =>
    imageNamed(`${brandIn(concept, country)}Subscribe`),

  getHelpIconBasedOnConcept: (): Picture => Images.helpIcon,
  getBarcodeImageBasedOnConcept: (): Picture => Images.helpBarcode,
  getFindBarCodeImageBasedOnConcept: (): Picture => Images.findBarcode,

  getPhoneFullImgSize: (): Size => ({ height: 168, width: 132 }),

  /** Furniture is shown whole, in a square, also among portraits of clothes. */
  isSquareProduct(conceptName: string, categories: readonly string[]): boolean {
    if (!ConfigHelper.getDvProductsOnConcept()) return false;
    const targets = ConfigHelper.getTargetCategoriesForSquareImage() ?? [];
    if (!categories.some((category) => targets.includes(category))) return false;
    return ConfigHelper.shouldIgnoreConceptCheckForHomeProducts() || isDovrinName(conceptName);
  },
};
