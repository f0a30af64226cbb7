import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { Button } from '../button/Button';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';
import { barLook } from './barLook';

export interface BackArrowProps {
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Closes instead of going back: a cross on Android, the word on iOS. */
  displayCross?: boolean;
  /** Shows a cross on Android and iOS. */
  displayCrossForAll?: boolean;
  displayCrossColor?: string;
  /** Colour of the arrow. */
  color?: string;
  isPLPMonetateVariant?: boolean;
  isEnhancedSimplifiedPdp?: boolean;
  customBackIcon?: ReactNode;
  testID?: string;
}

/** The arrow. Shops with a dark header have a picture of their own for it. */
function Arrow({
  isPLPMonetateVariant,
  color = theme.colors.jaguar,
}: Pick<BackArrowProps, 'isPLPMonetateVariant' | 'color'>) {
  const testID = `iBackArrow_${PlatformUtils.getPlatform()}`;
  if (PlatformUtils.isIOS()) {
    const name = I18nService.select({ ltr: 'chevron-left', rtl: 'chevron-right' });
    return <FontIcon name={name} color={color} testID={testID} />;
  }
  const source = isPLPMonetateVariant
    ? I18nService.select({ ltr: Images.leftArrow, rtl: Images.rightArrow })
    : I18nService.select({ ltr: Images.arrowLeft, rtl: Images.arrowRight });
  return <Picture source={source} tintColor={color} style={styles.image} testID={testID} />;
}

/** The way back of a screen, or the way out of it. */
export function BackArrow({
  onBackPress,
  style,
  displayCross = false,
  displayCrossForAll = false,
  displayCrossColor = theme.colors.white,
  color,
  isPLPMonetateVariant = false,
  isEnhancedSimplifiedPdp = false,
  customBackIcon,
  testID,
}: BackArrowProps) {
  const { t } = useTranslation();
  if (displayCross && !displayCrossForAll && PlatformUtils.isIOS()) {
    return (
      <Button
        type="link"
        title={t('common:close')}
        titleStyle={{ color: barLook().pressed }}
        containerStyle={styles.word}
        onPress={onBackPress}
        testIdButton="btnClose"
        testIdTitle="txtClose"
      />
    );
  }

  const isCross = displayCross || displayCrossForAll;
  return (
    <Touchable
      testID={testID ?? (isCross ? 'toCross' : 'toBackArrow')}
      aria-label={t(isCross ? 'common:close' : 'common:back')}
      hitSlop={10}
      onPress={onBackPress}
      style={[styles.area, !isEnhancedSimplifiedPdp && styles.width, style]}
    >
      {isCross ? (
        <FontIcon name="clear" color={displayCrossColor} testID={`iCross_${PlatformUtils.getPlatform()}`} />
      ) : (
        (customBackIcon ?? <Arrow {...{ isPLPMonetateVariant, color }} />)
      )}
    </Touchable>
  );
}

const styles = createStyles(({ viewport }) => ({
  area: { alignItems: 'center', justifyContent: 'center' },
  width: { width: viewport.width * 0.064 },
  image: { width: 24, height: 24 },
  word: { paddingVertical: 0, paddingHorizontal: 0 },
}));
