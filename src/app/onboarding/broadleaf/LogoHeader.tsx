import { View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Razzel's logo over a picture at the top of the screen. */
export const LogoHeader = () => (
  <View style={styles.row}>
    <Picture
      source={I18nService.select({ ltr: Images.razzelEN, rtl: Images.razzelAR })}
      resizeMode="contain"
      tintColor="#FFFFFF"
      style={styles.logo}
    />
  </View>
);

const styles = createStyles(() => ({
  row: { height: 50, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 80, height: 40 },
}));
