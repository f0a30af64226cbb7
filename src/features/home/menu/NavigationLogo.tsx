import type { ImageStyle, StyleProp } from 'react-native';
import { ConceptLogo } from '@/components/toolbar/ConceptLogo';

/** The concept's sign in the header. */
export const NavigationLogo = ({ imageStyle }: { imageStyle?: StyleProp<ImageStyle> }) => (
  <ConceptLogo style={imageStyle ?? { width: 103, height: 32 }} />
);
