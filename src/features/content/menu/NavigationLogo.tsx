import type { ImageStyle } from 'react-native';
import { ConceptLogo } from '@/components/toolbar/ConceptLogo';
import { conceptImages } from '@/theme/images/conceptImages';

/** Empty space at both sides of every logo's picture. It is taken back, so that the logo lines up with the page. */
const AIR = 16;
/** A concept without pictures of its own gets a plain logo without that space. */
const sizeOf = (): ImageStyle =>
  conceptImages().logo ? { width: 103, height: 32, marginHorizontal: -AIR } : { width: 80, height: 32 };

/** The concept's logo in the header. */
export const NavigationLogo = () => <ConceptLogo style={sizeOf()} />;
