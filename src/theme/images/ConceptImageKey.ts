import type { Picture } from './Picture';

/** Pictures of the running concept, by purpose. */
export type ConceptImageKey =
  | 'logo'
  | 'logoAr'
  | 'splashImage'
  | 'splashImageAr'
  | 'splashScreenImage'
  | 'placeHolderImage'
  | 'placeHolderImageVisualEN'
  | 'placeHolderImageVisualAR'
  // The newer design
  | 'logoRevamp'
  | 'logoRevampAr'
  // Voltari's black header
  | 'logoHeader'
  // Tillo's newer icons
  | 'tickImg'
  | 'van';

/** A concept lacks the keys for which it has no picture. */
export type ConceptImages = Partial<Record<ConceptImageKey, Picture>>;
