import { CONCEPT_NAMES } from '@/utils/conceptNames';
import type { Configuration } from '../configuration';
import type { ConceptCode } from '../countries';
import { onBoth, service } from './services';

/** Home and electronics are shown in square pictures, fashion in portraits. */
const squarePictures = {
  isSquareImageEnabled: true,
  isPortraitImageLayoutPLPEnabled: false,
  isPortraitRailEnabled: false,
};

/** Small shops have one page in place of departments. */
const withoutDepartments = { isThemeSupport: false, hasDepartmentListing: false };

const OWN: Record<ConceptCode, Configuration & { fallbackDepartment: string }> = {
  zento: { fallbackDepartment: '/department/women', freshChatbotTag: 'Zentofashion' },
  pellan: { fallbackDepartment: '/department/women' },
  dovrin: { ...squarePictures, fallbackDepartment: '/department/furniture' },
  tillo: { fallbackDepartment: '/department/baby' },
  razzel: {
    fallbackDepartment: '/department/girls',
    isRazzelDynamicHomePageEnabled: true,
    isSplashVideoEnabled: true,
    splashVideo: { url: `${service('video')}/launch.mp4`, skipIntroEnabled: true },
  },
  korvi: { ...squarePictures, ...withoutDepartments, fallbackDepartment: '/department/home' },
  nuvella: { ...withoutDepartments, fallbackDepartment: '/department/baby', isSizeGuidePWConcept: true },
  voltari: { ...squarePictures, fallbackDepartment: '/department/mobiles', isCrestleEnabled: true },
  ombrin: { ...withoutDepartments, fallbackDepartment: '/department/beauty', isSizeGuidePWConcept: true },
  fennick: { ...withoutDepartments, fallbackDepartment: '/department/women', isSizeGuidePWConcept: true },
};

export type Environment = 'prod' | 'uat';

export function conceptSettings(concept: ConceptCode, environment: Environment): Configuration {
  const name = CONCEPT_NAMES[concept].en;
  return {
    appStoreLink: `https://apps.varnelgroup.example/ios/${concept}`,
    playStoreLink: `https://apps.varnelgroup.example/android/${concept}`,
    appleAppId: String(1_500_000_000 + Object.keys(CONCEPT_NAMES).indexOf(concept)),
    conceptNameForBRFilter: name,
    conceptNameForProductData: concept.toUpperCase(),
    categoryName: name,
    freshChatbotTag: name,
    ...OWN[concept],
    // Zento tests its prices without the discount percentage.
    ...(concept === 'zento' &&
      environment === 'uat' && { enableDiscountPercentageCallout: onBoth({ enabled: false }) }),
  };
}
