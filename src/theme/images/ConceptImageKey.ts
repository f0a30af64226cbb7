import type { Picture } from './Picture';

/** Pictures of the running concept, by purpose. */
export type ConceptImageKey =
  | 'logo'
  | 'logoAr'
  | 'splashImage'
  | 'splashImageAr'
  | 'brandLogo'
  | 'brandLogoAr'
  | 'splashScreenImage'
  | 'onBoardingConceptLogoEN'
  | 'onBoardingConceptLogoAR'
  | 'headerLogoEn'
  | 'headerLogoAr'
  | 'placeHolderImage'
  | 'placeHolderImageVisualEN'
  | 'placeHolderImageVisualAR'
  | 'tickImage'
  | 'tabLogoSelected'
  | 'tabLogoUnSelected'
  // The newer look
  | 'logoRevamp'
  | 'logoRevampAr'
  | 'splashImageRevamp'
  | 'splashImageRevampAr'
  | 'brandLogoRevamp'
  | 'brandLogoRevampAr'
  | 'splashScreenImageRevamp'
  | 'onBoardingConceptLogoRevampEN'
  | 'onBoardingConceptLogoRevampAR'
  | 'headerLogoRevampEn'
  | 'headerLogoRevampAr'
  | 'placeHolderImageRevamp'
  | 'placeHolderImageVisualRevampEN'
  | 'placeHolderImageVisualRevampAR'
  | 'tabLogoSelectedRevamp'
  | 'tabLogoUnSelectedRevamp'
  // Voltari's black header
  | 'logoHeader'
  // Push permission
  | 'pushNotifyMeImageEN'
  | 'pushNotifyMeImageAR'
  // Tillo's newer icons
  | 'leftArrowImg'
  | 'rightArrowImg'
  | 'rightBackImg'
  | 'shareTL'
  | 'favoriteTL'
  | 'truckTL'
  | 'productReturn'
  | 'productNotReturn'
  | 'warrantyTL'
  | 'fav'
  | 'tickImg'
  | 'van'
  | 'socialProofing'
  | 'informationInfo';

/** A concept lacks the keys for which it has no picture. */
export type ConceptImages = Partial<Record<ConceptImageKey, Picture>>;
