import type { ConceptImageKey } from './ConceptImageKey';
import { type PicturePath, picturesAt } from './pictures';

type LogoKey = 'logo' | 'logoAr' | 'splashImage' | 'splashImageAr' | 'splashScreenImage';

/** The pictures of a concept, which has at least its logos. */
export const conceptPictures = (
  paths: Record<LogoKey, PicturePath> & Partial<Record<ConceptImageKey, PicturePath>>,
) => picturesAt<ConceptImageKey>(paths);

/** Pictures that nearly every concept keeps under the same names. `site` begins those of its banners. */
export const listPaths = <Folder extends string, Site extends string>(folder: Folder, site: Site) =>
  ({
    logo: `concepts/${folder}/logo_en`,
    logoAr: `concepts/${folder}/logo_ar`,
    splashImage: `concepts/${folder}/logo_en`,
    splashImageAr: `concepts/${folder}/logo_ar`,
    placeHolderImageVisualEN: `concepts/${folder}/${site}-placeholder-visual-en`,
    placeHolderImageVisualAR: `concepts/${folder}/${site}-placeholder-visual-ar`,
  }) as const;

/** The concepts that both roots serve. */
export const conceptPaths = {
  tillo: {
    ...listPaths('tillo-images', 'tlae'),
    splashScreenImage: 'concepts/tillo-images/splash',
  },
  pellan: {
    ...listPaths('pellan-images', 'pwae'),
    splashScreenImage: 'concepts/pellan-images/splash',
  },
  korvi: {
    ...listPaths('korvi-images', 'kvae'),
    splashScreenImage: 'concepts/korvi-images/splashScreenIcon',
  },
  nuvella: {
    ...listPaths('nuvella-images', 'nvae'),
    splashScreenImage: 'concepts/nuvella-images/splash',
  },
  razzel: {
    ...listPaths('razzel-images', 'rzae'),
    splashScreenImage: 'concepts/razzel-images/splash',
  },
  zento: {
    ...listPaths('zentoae-images', 'zqae'),
    splashScreenImage: 'concepts/zentoae-images/zento_splash_icon',
    placeHolderImage: 'concepts/zentoae-images/zentoae-placeholder',
  },
  dovrin: {
    ...listPaths('dovrinae-images', 'dvae'),
    splashScreenImage: 'concepts/dovrinae-images/splashScreenLogo',
    placeHolderImage: 'concepts/dovrinae-images/dovrinae-placeholder',
  },
} as const;
