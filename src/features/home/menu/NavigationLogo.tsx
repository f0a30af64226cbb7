import type { ImageStyle, StyleProp } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

function logo() {
  if (!isHybris && ConfigHelper.isConceptVoltari()) return Images.logoHeader;
  return ConfigHelper.isEnglishLanguage() ? Images.logo : Images.logoAr;
}

/** The concept's sign in the header. */
export const NavigationLogo = ({ imageStyle }: { imageStyle?: StyleProp<ImageStyle> }) => (
  <Picture
    source={logo()}
    priority="high"
    resizeMode="contain"
    aria-label={ConfigHelper.getConceptName()}
    style={imageStyle ?? styles.logo}
  />
);

const styles = createStyles(() => ({ logo: { width: 103, height: 32 } }));
