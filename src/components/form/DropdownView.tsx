import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';
import { PickerDropdown, type PickerDropdownProps } from './PickerDropdown';

interface Props extends PickerDropdownProps {
  placeHolder?: string;
  onDropdownPress?: () => void;
  /** Shows the concept's picture of the selected option before its text. */
  showImage?: boolean;
  /** A colour of the concept by its name. */
  textColor?: string;
  fontWeightType?: TextWeight;
  placeHolderTextStyle?: StyleProp<TextStyle>;
}

/** The closed dropdown. Its owner shows the list; with the list itself it is the option picker. */
export function DropdownView({
  placeHolder = '',
  onDropdownPress,
  showImage = false,
  iconSize = 20,
  iconColor = theme.colors.silverDark,
  iconStyle,
  textColor,
  fontWeightType = 'normal',
  placeHolderTextStyle,
  iosDropdownStyle,
  ...picker
}: Props) {
  if (picker.data) {
    const look = { iconSize, iconColor, iconStyle, iosDropdownStyle };
    return <PickerDropdown placeholder={placeHolder} {...look} {...picker} />;
  }
  return (
    <Touchable onPress={onDropdownPress} style={[styles.face, iosDropdownStyle as StyleProp<ViewStyle>]}>
      {showImage && (
        <Picture
          source={ConfigHelper.constructConceptDynamicURL(placeHolder, I18nService.locale)}
          style={styles.picture}
        />
      )}
      <Text
        type="regular"
        textType={fontWeightType}
        viewClassName={textColor}
        style={[styles.text, placeHolderTextStyle]}
      >
        {placeHolder}
      </Text>
      <FontIcon name="chevron-down" size={iconSize} color={iconColor} style={iconStyle} />
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  face: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.lightGrayTwo,
    backgroundColor: colors.white,
  },
  picture: { width: 20, height: 20, marginEnd: 8 },
  text: { flex: 1 },
}));
