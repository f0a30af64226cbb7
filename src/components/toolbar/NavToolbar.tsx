import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { contrast } from '@/theme/legible';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { useTokenLook } from '../base/useTokenLook';
import { Button } from '../button/Button';
import type { ButtonSize } from '../button/buttonLook';
import { Text } from '../text/Text';
import TokenText from '../text/TokenText';
import type { TextSize } from '../text/textLook';
import { tokenTitle } from '../text/tokenTitle';
import { BackArrow, type BackArrowProps } from './BackArrow';
import { ConceptLogo } from './ConceptLogo';
import { keptNavToolbarStyles } from './navToolbarStyles';

export interface NavToolbarProps
  extends Pick<BackArrowProps, 'onBackPress' | 'displayCross' | 'displayCrossForAll' | 'displayCrossColor'> {
  title?: string;
  /** The shop's sign, or another picture, in place of the title. */
  logo?: boolean | PictureSource;
  displayBackArrow?: boolean;
  /** A word that leads back, as iOS has it. */
  leftButtonText?: string;
  /** Of the cross; without it the cross leads back. */
  onClosePress?: () => void;
  renderRight?: ReactNode | (() => ReactNode);

  /** In the middle on iOS and at the start on Android, unless it is said. */
  isTitleCentered?: boolean;
  /** Two lines, and more room beside a narrower end. */
  hasLongTitle?: boolean;
  titleType?: TextSize;
  type?: TextSize;
  /** Of the word that leads back. */
  size?: ButtonSize;
  /** How many products a listing found, beside its title. */
  totalHits?: number;
  isFromPLP?: boolean;

  hideDivider?: boolean;
  hideBottomShadow?: boolean;
  isBottomBorderVisible?: boolean;
  isStoreSearch?: boolean;
  isOvantiRevamp?: boolean;
  isTokenizedUIRevampEnabled?: boolean;

  containerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftButtonTextStyle?: StyleProp<TextStyle>;
  testIdTitle?: string;
  testIdButton?: string;
}

/** The bar at the head of a screen: the way back, its title or the shop's sign, and what can be done here. */
export function NavToolbar({
  title = '',
  logo = false,
  displayBackArrow = false,
  leftButtonText,
  onBackPress,
  onClosePress = onBackPress,
  displayCross = false,
  displayCrossForAll = false,
  displayCrossColor,
  renderRight,
  isTitleCentered = PlatformUtils.isIOS(),
  hasLongTitle = false,
  type,
  titleType = type,
  size = 'regular',
  totalHits,
  isFromPLP = false,
  hideDivider = false,
  hideBottomShadow = false,
  isBottomBorderVisible = false,
  isStoreSearch = false,
  isOvantiRevamp = false,
  isTokenizedUIRevampEnabled,
  ...look
}: NavToolbarProps) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const ink = titleInk();
  const styles = keptNavToolbarStyles(
    isTitleCentered,
    ink,
    !isTitleCentered,
    hasLongTitle && !renderRight,
    false,
    hasLongTitle,
    isTokenLook,
  );
  const hasCross = displayCross || displayCrossForAll;
  const hasLine = !(hideDivider || hideBottomShadow || isStoreSearch || isOvantiRevamp);

  const Title = isTokenLook ? TokenText : Text;
  const isBesideArrow = (displayBackArrow || hasCross) && !isTitleCentered;

  return (
    <View style={[styles.navigationHeaderStyle, { backgroundColor: theme.colors.white }]}>
      <View
        style={[styles.container, isBottomBorderVisible && styles.revampDividerStyle, look.containerStyle]}
      >
        <View style={[styles.leftContainer, { alignItems: 'flex-start' }, look.leftContainerStyle]}>
          {leftButtonText ? (
            <Button
              type="link"
              size={size}
              title={leftButtonText}
              textClassName="checkout:ctaText"
              titleStyle={[styles.leftButtonStyle, look.leftButtonTextStyle]}
              containerStyle={{ paddingHorizontal: 0 }}
              numberOfLines={1}
              onPress={onBackPress}
              testIdButton={look.testIdButton ?? 'btnLeft'}
            />
          ) : (
            (displayBackArrow || hasCross) && (
              <BackArrow
                onBackPress={hasCross ? onClosePress : onBackPress}
                {...{ displayCross, displayCrossForAll }}
                displayCrossColor={displayCrossColor ?? ink}
              />
            )
          )}
        </View>
        <View
          style={[
            styles.titleContainer,
            isTitleCentered && PlatformUtils.isIOS() && styles.alignCenter,
            look.titleContainerStyle,
          ]}
        >
          {logo === true && <ConceptLogo isTokenLook={isTokenLook} style={styles.image} />}
          {logo && logo !== true && <Picture source={logo} resizeMode="contain" style={styles.image} />}
          {!logo && (
            <Title
              role="heading"
              aria-level={1}
              numberOfLines={hasLongTitle ? 2 : 1}
              testID={look.testIdTitle ?? 'txtToolbarTitle'}
              {...(isTokenLook ? {} : { type: titleType ?? 'large', textType: 'bold' })}
              style={[
                isTokenLook && tokenTitle('m'),
                styles.titleStyle,
                !isTitleCentered && { textAlign: 'left' },
                isBesideArrow && { marginStart: 16 },
                look.titleStyle,
              ]}
            >
              {title}
              {isFromPLP && totalHits !== undefined && (
                <Text style={styles.productCountStyle}>{` (${totalHits})`}</Text>
              )}
            </Title>
          )}
        </View>
        <View style={[styles.rightContainer, look.rightContainerStyle]}>
          {typeof renderRight === 'function' ? renderRight() : renderRight}
        </View>
      </View>
      {hasLine && !isBottomBorderVisible && <View style={styles.dividerStyle} />}
    </View>
  );
}

/** The concept's own colour, as long as it can be read on the white bar. */
function titleInk(): string {
  const { jaguar, white } = theme.colors;
  const own = ThemeService.componentColor('common:navBarTextColor');
  return own && contrast(own, white) > 4.5 ? own : jaguar;
}
