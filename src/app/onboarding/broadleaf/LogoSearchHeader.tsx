import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  showSearchIcon?: boolean;
  navigateToSearchScreen?: (isOpen: boolean) => void;
}

/** Razzel's sign, and the way to the search, over a picture that fills the screen's head. */
export const LogoSearchHeader = ({ showSearchIcon = false, navigateToSearchScreen }: Props) => (
  <View style={styles.row}>
    <Picture
      source={I18nService.select({ ltr: Images.razzelENRevamp, rtl: Images.razzelARRevamp })}
      resizeMode="contain"
      tintColor="#FFFFFF"
      style={styles.logo}
    />
    {showSearchIcon && (
      <Touchable
        aria-label={I18nService.t('common:searchFor')}
        hitSlop={10}
        onPress={() => navigateToSearchScreen?.(true)}
        style={styles.search}
      >
        <Picture source={Images.searchIconWhite} style={styles.icon} />
      </Touchable>
    )}
  </View>
);

const styles = createStyles(() => ({
  row: { height: 50, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 80, height: 40 },
  search: { position: 'absolute', right: 16 },
  icon: { width: 24, height: 24 },
}));
