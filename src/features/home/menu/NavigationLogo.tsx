import type { ImageStyle, StyleProp } from 'react-native';
import { ConceptLogo } from '@/components/toolbar/ConceptLogo';

/** Every sign has at least so much air on either side of its picture: without it, it begins where the page does. */
const AIR = 16;

/** The concept's sign in the header. */
export const NavigationLogo = ({ imageStyle }: { imageStyle?: StyleProp<ImageStyle> }) => (
  <ConceptLogo style={imageStyle ?? { width: 103, height: 32, marginHorizontal: -AIR }} />
);
