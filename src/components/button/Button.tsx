import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { useTokenLook } from '../base/useTokenLook';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import TokenText from '../text/TokenText';
import type { TextSize, TextWeight } from '../text/textLook';
import { tokenTitle } from '../text/tokenTitle';
import {
  type ButtonSize,
  type ButtonType,
  buttonLook,
  buttonStyles as styles,
  titleSizes,
  tokenSizes,
} from './buttonLook';
import { Touchable, type TouchableProps } from './Touchable';

export interface ButtonProps extends Omit<TouchableProps, 'style' | 'children' | 'testID'> {
  title?: string;
  type?: ButtonType;
  size?: ButtonSize;
  textType?: TextWeight;
  /** Size of the title where it is not that of the button. */
  textFieldType?: TextSize;
  numberOfLines?: number;
  /** Shows progress in place of the title and takes no presses. */
  isBusy?: boolean;

  /** A glyph of the icon font. */
  icon?: string;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  image?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  isIconAtEnd?: boolean;
  /** Draws a round button over the content. */
  isFloatingButton?: boolean;

  /** Colours of the concept by name: "checkout:ctaButton" for the ground, "checkout:ctaText" for texts. */
  viewClassName?: string;
  textClassName?: string;
  iconClassName?: string;

  containerStyle?: StyleProp<ViewStyle>;
  customButtonStyle?: StyleProp<ViewStyle>;
  containerDisabledStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Laid over the title in the look of the design tokens. */
  tokenTextStyle?: StyleProp<TextStyle>;
  isTokenizedUIRevampEnabled?: boolean;
  isTokenizationRevampEnabled?: boolean;

  testIdButton?: string;
  testIdTitle?: string;
  testIdIcon?: string;
}

function ButtonControl({
  title,
  type = 'filled',
  size = 'regular',
  textType = type === 'link' ? 'medium' : 'bold',
  textFieldType = titleSizes[size],
  numberOfLines,
  isBusy = false,
  icon,
  iconSize = 20,
  iconColor,
  iconStyle,
  image,
  imageStyle,
  isIconAtEnd = false,
  isFloatingButton = false,
  viewClassName,
  textClassName,
  iconClassName,
  containerStyle,
  customButtonStyle,
  containerDisabledStyle,
  titleStyle,
  tokenTextStyle,
  isTokenizedUIRevampEnabled,
  isTokenizationRevampEnabled,
  testIdButton,
  testIdTitle,
  testIdIcon,
  disabled,
  ...press
}: ButtonProps) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled ?? isTokenizationRevampEnabled);
  const hasTitle = Boolean(title);
  const look = buttonLook({ type, viewClassName, textClassName, iconClassName, hasTitle, isTokenLook });
  const isSmallTarget = type === 'link' || size === 'small' || size === 'smaller';

  const sign: ReactNode = image ? (
    <Picture
      source={image}
      resizeMode="contain"
      style={[{ width: iconSize, height: iconSize }, imageStyle]}
    />
  ) : (
    icon && (
      <FontIcon
        name={icon}
        size={iconSize}
        color={iconColor ?? look.icon}
        style={[iconStyle, isBusy && styles.busyTitle]}
        testID={testIdIcon}
      />
    )
  );
  const titleLook = [styles.title, look.title, isBusy && styles.busyTitle, titleStyle];
  const words = hasTitle && {
    numberOfLines,
    testID: testIdTitle,
    children: title,
  };

  return (
    <Touchable
      hitSlop={hasTitle ? (isSmallTarget ? 10 : undefined) : 14}
      {...press}
      disabled={disabled || isBusy}
      aria-busy={isBusy || undefined}
      testID={testIdButton}
      style={[
        styles.container,
        type === 'link' ? styles.link : hasTitle ? styles[size] : styles.iconOnly,
        look.container,
        isFloatingButton && styles.floating,
        containerStyle,
        customButtonStyle,
        disabled && [styles.disabled, containerDisabledStyle],
      ]}
    >
      {!isIconAtEnd && sign}
      {words &&
        (isTokenLook ? (
          <TokenText {...words} style={[tokenTitle(tokenSizes[size]), titleLook, tokenTextStyle]} />
        ) : (
          <Text {...words} type={textFieldType} textType={textType} style={titleLook} />
        ))}
      {isIconAtEnd && sign}
      {isBusy && <ActivityIndicator aria-hidden color={look.title.color} style={styles.busy} />}
    </Touchable>
  );
}

/** The button of every screen: filled, with a border, or a mere text; with a title, an icon or both. */
export const Button = withLatestHandlers(ButtonControl);
