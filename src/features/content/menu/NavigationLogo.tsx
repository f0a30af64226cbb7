import type { ImageStyle } from 'react-native';
import { ConceptLogo } from '@/components/toolbar/ConceptLogo';
import { conceptImages } from '@/theme/images/conceptImages';

/** Every sign has at least so much air on either side of its picture: without it, it begins where the page does. */
const AIR = 16;
/** The plain sign of a concept that has no pictures of its own fills its picture. */
const sizeOf = (): ImageStyle =>
  conceptImages().logo ? { width: 103, height: 32, marginHorizontal: -AIR } : { width: 80, height: 32 };

/** The concept's sign in the header. */
export const NavigationLogo = () => <ConceptLogo style={sizeOf()} />;
