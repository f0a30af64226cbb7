import type { ImageStyle, StyleProp } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { Images } from '@/theme/images/Images';
import { useTokenDesign } from '../base/useTokenDesign';

interface Props {
  style?: StyleProp<ImageStyle>;
}

function logoOf(isTokenDesign: boolean) {
  if (!isHybris && ConfigHelper.isConceptVoltari()) return Images.logoHeader;
  if (!isHybris && isTokenDesign) {
    return I18nService.select({ ltr: Images.logoRevamp, rtl: Images.logoRevampAr });
  }
  return I18nService.select({ ltr: Images.logo, rtl: Images.logoAr });
}

/** The shop's logo in a screen's header. */
export const ConceptLogo = ({ style }: Props) => (
  <Picture
    source={logoOf(useTokenDesign())}
    resizeMode="contain"
    priority="high"
    aria-label={ConfigHelper.getConceptName()}
    testID="iConceptLogo"
    style={[{ width: 124, height: 30 }, style]}
  />
);
