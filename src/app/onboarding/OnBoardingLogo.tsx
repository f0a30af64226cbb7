import type { ImageStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** The concept's logo at the top of a step. */
export const OnBoardingLogo = ({ style = styles.logo }: { style?: ImageStyle }) => (
  <Picture
    source={I18nService.select({ ltr: Images.logo, rtl: Images.logoAr })}
    resizeMode="contain"
    style={style}
  />
);

const styles = createStyles(() => ({
  logo: { height: 52, alignSelf: 'stretch', marginTop: 28, marginHorizontal: 16, marginBottom: 12 },
}));
