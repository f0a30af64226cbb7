import type { StyleProp, ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';

export interface BackArrowProps {
  onBackPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Shows a cross: it closes instead of going back. */
  displayCrossForAll?: boolean;
  color?: string;
  testID?: string;
}

/** The back arrow as the phone's system draws it. */
function Arrow({ color }: { color: string }) {
  const testID = `iBackArrow_${PlatformUtils.getPlatform()}`;
  if (PlatformUtils.isIOS()) {
    return <FontIcon name="chevron-back" color={color} testID={testID} />;
  }
  const source = I18nService.select({ ltr: Images.arrowLeft, rtl: Images.arrowRight });
  return <Picture source={source} tintColor={color} style={styles.image} testID={testID} />;
}

/** A screen's back arrow, or the cross that closes it. */
export function BackArrow({
  onBackPress,
  style,
  displayCrossForAll: isCross = false,
  color = theme.colors.jaguar,
  testID = isCross ? 'toCross' : 'toBackArrow',
}: BackArrowProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID={testID}
      aria-label={t(isCross ? 'common:close' : 'common:back')}
      hitSlop={10}
      onPress={onBackPress}
      style={[styles.area, style]}
    >
      {isCross ? (
        <FontIcon name="clear" color={color} testID={`iCross_${PlatformUtils.getPlatform()}`} />
      ) : (
        <Arrow color={color} />
      )}
    </Touchable>
  );
}

const styles = createStyles(({ viewport }) => ({
  area: { width: viewport.width * 0.064, alignItems: 'center', justifyContent: 'center' },
  image: { width: 24, height: 24 },
}));
