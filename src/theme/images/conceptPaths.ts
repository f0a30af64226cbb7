/** Pictures that nearly every concept keeps under the same names. */
const listPaths = <Folder extends string>(folder: Folder) =>
  ({
    logo: `concepts/${folder}/logo_en`,
    logoAr: `concepts/${folder}/logo_ar`,
    splashImage: `concepts/${folder}/logo_en`,
    splashImageAr: `concepts/${folder}/logo_ar`,
    tickImage: 'img/tick',
  }) as const;

const listPathsWithLogo = <Folder extends string>(folder: Folder) =>
  ({
    ...listPaths(folder),
    brandLogo: `concepts/${folder}/brandLogo`,
    brandLogoAr: `concepts/${folder}/brandLogo_ar`,
  }) as const;

export const listPathsWithHeader = <Folder extends string>(folder: Folder) =>
  ({
    ...listPathsWithLogo(folder),
    headerLogoEn: `concepts/${folder}/header_logo_en`,
    headerLogoAr: `concepts/${folder}/header_logo_ar`,
  }) as const;

/** The concepts that both roots serve. */
export const conceptPaths = {
  tillo: {
    ...listPathsWithHeader('tillo-images'),
    splashScreenImage: 'concepts/tillo-images/splash',
    onBoardingConceptLogoEN: 'concepts/tillo-images/tillo_prelanding_en',
    onBoardingConceptLogoAR: 'concepts/tillo-images/tillo_prelanding_ar',
    placeHolderImageVisualEN: 'concepts/tillo-images/tlae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/tillo-images/tlae-placeholder-visual-ar',
  },
  pellan: {
    ...listPathsWithLogo('pellan-images'),
    splashScreenImage: 'concepts/pellan-images/splash',
    onBoardingConceptLogoEN: 'concepts/pellan-images/pellan_prelanding_en',
    onBoardingConceptLogoAR: 'concepts/pellan-images/pellan_prelanding_ar',
    placeHolderImageVisualEN: 'concepts/pellan-images/pwae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/pellan-images/pwae-placeholder-visual-ar',
    tabLogoSelected: 'concepts/pellan-images/tabLogoSelected',
    tabLogoUnSelected: 'concepts/pellan-images/tabLogoUnSelected',
  },
  korvi: {
    ...listPathsWithHeader('korvi-images'),
    splashScreenImage: 'concepts/korvi-images/splashScreenIcon',
    placeHolderImageVisualEN: 'concepts/korvi-images/kvae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/korvi-images/kvae-placeholder-visual-ar',
  },
  nuvella: {
    ...listPathsWithHeader('nuvella-images'),
    splashScreenImage: 'concepts/nuvella-images/splash',
    onBoardingConceptLogoEN: 'concepts/nuvella-images/nuvella_prelanding_en',
    onBoardingConceptLogoAR: 'concepts/nuvella-images/nuvella_prelanding_ar',
    placeHolderImageVisualEN: 'concepts/nuvella-images/nvae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/nuvella-images/nvae-placeholder-visual-ar',
  },
  razzel: {
    ...listPathsWithHeader('razzel-images'),
    splashScreenImage: 'concepts/razzel-images/splash',
    onBoardingConceptLogoEN: 'concepts/razzel-images/razzel_prelanding_en',
    onBoardingConceptLogoAR: 'concepts/razzel-images/razzel_prelanding_ar',
    placeHolderImageVisualEN: 'concepts/razzel-images/rzae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/razzel-images/rzae-placeholder-visual-ar',
  },
  zento: {
    ...listPaths('zentoae-images'),
    brandLogo: 'concepts/zentoae-images/brandlogo',
    brandLogoAr: 'concepts/zentoae-images/brandlogo_ar',
    headerLogoEn: 'concepts/zentoae-images/logo_en',
    headerLogoAr: 'concepts/zentoae-images/logo_ar',
    splashScreenImage: 'concepts/zentoae-images/zento_splash_icon',
    onBoardingConceptLogoEN: 'concepts/zentoae-images/zento_prelanding_en',
    onBoardingConceptLogoAR: 'concepts/zentoae-images/zento_prelanding_ar',
    placeHolderImage: 'concepts/zentoae-images/zentoae-placeholder',
    placeHolderImageVisualEN: 'concepts/zentoae-images/zqae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/zentoae-images/zqae-placeholder-visual-ar',
    tabLogoSelected: 'concepts/zentoae-images/tabBarZentoActive',
    tabLogoUnSelected: 'concepts/zentoae-images/tabBarZentoDeactive',
  },
  dovrin: {
    ...listPaths('dovrinae-images'),
    brandLogo: 'concepts/dovrinae-images/brandLogo_en',
    brandLogoAr: 'concepts/dovrinae-images/brandLogo_ar',
    headerLogoEn: 'concepts/dovrinae-images/logo_en',
    headerLogoAr: 'concepts/dovrinae-images/logo_ar',
    splashScreenImage: 'concepts/dovrinae-images/splashScreenLogo',
    onBoardingConceptLogoEN: 'concepts/dovrinae-images/dvOnboarding_en',
    onBoardingConceptLogoAR: 'concepts/dovrinae-images/dvOnboarding_ar',
    placeHolderImage: 'concepts/dovrinae-images/dovrinae-placeholder',
    placeHolderImageVisualEN: 'concepts/dovrinae-images/dvae-placeholder-visual-en',
    placeHolderImageVisualAR: 'concepts/dovrinae-images/dvae-placeholder-visual-ar',
    tickImage: 'img/dv-rebrand-circular-tick',
    tabLogoSelected: 'concepts/dovrinae-images/dovrinActive',
    tabLogoUnSelected: 'concepts/dovrinae-images/dovrinInActive',
  },
} as const;
