import type { ImageStyle, StyleProp } from 'react-native';
import { ConceptLogo, logoOf } from '@/components/toolbar/ConceptLogo';

const WIDEST = 103;
const HEIGHT = 32;

/** As wide as the sign is, which then begins where the page does. */
function fitted() {
  const { width, height } = logoOf();
  return { width: Math.min(WIDEST, Math.round((HEIGHT * width) / height)), height: HEIGHT };
}

/** The concept's sign in the header. */
export const NavigationLogo = ({ imageStyle }: { imageStyle?: StyleProp<ImageStyle> }) => (
  <ConceptLogo style={imageStyle ?? fitted()} />
);
