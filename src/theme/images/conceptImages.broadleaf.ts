import { getConceptName } from '@/config/build';
import type { ConceptImageKey, ConceptImages } from './ConceptImageKey';
import { conceptPaths } from './conceptPaths';
import { picturesAt } from './pictures';

const images = picturesAt<ConceptImageKey>;
const { tillo, pellan, korvi, nuvella, razzel, zento, dovrin } = conceptPaths;

const newTilloLogo = 'concepts/tillo-images/header_logo_revmap_en';

const voltariLogo = 'concepts/voltari-images/logo_en';

export const imagesByConcept: Record<string, ConceptImages> = {
  voltari: images({
    logo: voltariLogo,
    logoAr: voltariLogo,
    splashImage: voltariLogo,
    splashImageAr: voltariLogo,
    brandLogoAr: voltariLogo,
    headerLogoEn: voltariLogo,
    headerLogoAr: voltariLogo,
    logoHeader: 'concepts/voltari-images/voltari_header_logo_black',
    brandLogo: 'concepts/voltari-images/voltari_logo_subHeader',
    placeHolderImage: 'concepts/voltari-images/placeholder',
    splashScreenImage: 'concepts/voltari-images/voltari_splash_3x',
  }),
  zento: images({
    ...zento,
    pushNotifyMeImageEN: 'concepts/zentoae-images/pushNotificationNotifyMe_en',
    pushNotifyMeImageAR: 'concepts/zentoae-images/pushNotificationNotifyMe_ar',
    logoRevamp: 'concepts/zentoae-images/logorevamp_en',
    logoRevampAr: 'concepts/zentoae-images/logorevamp_ar',
    splashImageRevamp: 'concepts/zentoae-images/logorevamp_en',
    splashImageRevampAr: 'concepts/zentoae-images/logorevamp_ar',
    headerLogoRevampEn: 'concepts/zentoae-images/logorevamp_en',
    headerLogoRevampAr: 'concepts/zentoae-images/logorevamp_ar',
    brandLogoRevamp: 'concepts/zentoae-images/brandlogorevamp',
    brandLogoRevampAr: 'concepts/zentoae-images/brandlogorevamp_ar',
    splashScreenImageRevamp: 'concepts/zentoae-images/zento_splash_icon_revamp',
    onBoardingConceptLogoRevampEN: 'concepts/zentoae-images/zento_prelanding_revamp_en',
    onBoardingConceptLogoRevampAR: 'concepts/zentoae-images/zento_prelanding_revamp_ar',
    tabLogoSelectedRevamp: 'concepts/zentoae-images/tabBarZentoActiveRevamp',
    tabLogoUnSelectedRevamp: 'concepts/zentoae-images/tabBarZentoDeactiveRevamp',
    placeHolderImageRevamp: 'concepts/zentoae-images/zentoae-placeholder-revamp',
    placeHolderImageVisualRevampEN: 'concepts/zentoae-images/zqae-placeholder-visual-en-revamp',
    placeHolderImageVisualRevampAR: 'concepts/zentoae-images/zqae-placeholder-visual-ar-revamp',
  }),
  dovrin: images(dovrin),
  pellan: images(pellan),
  tillo: images({
    ...tillo,
    pushNotifyMeImageEN: 'concepts/tillo-images/pushNotificationNotifyMe_en',
    pushNotifyMeImageAR: 'concepts/tillo-images/pushNotificationNotifyMe_ar',
    logoRevamp: newTilloLogo,
    logoRevampAr: newTilloLogo,
    splashImageRevamp: newTilloLogo,
    splashImageRevampAr: newTilloLogo,
    onBoardingConceptLogoRevampEN: newTilloLogo,
    onBoardingConceptLogoRevampAR: newTilloLogo,
    headerLogoRevampEn: newTilloLogo,
    headerLogoRevampAr: newTilloLogo,
    placeHolderImageVisualRevampEN: tillo.placeHolderImageVisualEN,
    placeHolderImageVisualRevampAR: tillo.placeHolderImageVisualAR,
    leftArrowImg: 'concepts/tillo-Revamp/leftArrow',
    rightArrowImg: 'concepts/tillo-Revamp/rightBack',
    rightBackImg: 'concepts/tillo-Revamp/arrowRight',
    shareTL: 'concepts/tillo-Revamp/share',
    favoriteTL: 'concepts/tillo-Revamp/favorite',
    truckTL: 'concepts/tillo-Revamp/truck',
    productReturn: 'concepts/tillo-Revamp/productReturn',
    productNotReturn: 'concepts/tillo-Revamp/productNonReturn',
    warrantyTL: 'concepts/tillo-Revamp/warranty',
    fav: 'concepts/tillo-Revamp/fav',
    tickImg: 'concepts/tillo-Revamp/checkmarkCircle',
    van: 'concepts/tillo-Revamp/van',
    socialProofing: 'concepts/tillo-Revamp/socialProofing',
    informationInfo: 'concepts/tillo-Revamp/infoIcon',
  }),
  razzel: images(razzel),
  nuvella: images(nuvella),
  korvi: images(korvi),
};

const none: ConceptImages = {};

export const conceptImages = (): ConceptImages => imagesByConcept[getConceptName()] ?? none;
