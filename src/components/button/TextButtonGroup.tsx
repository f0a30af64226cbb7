import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { testProps } from '../AutomationUtils';
import { Text } from '../text/Text';
import type { TextSize } from '../text/textLook';
import { Button } from './Button';
import type { ButtonType } from './buttonLook';

interface Props {
  textString: string;
  textStringType?: TextSize;
  buttonTitle: string;
  onButtonPress?: () => void;
  buttonType?: ButtonType;
  /** Gives the button the ground of the concept: "checkout:ctaButton". */
  viewClassName?: string;
  buttonTitleStyle?: StyleProp<TextStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  textButtonGroupStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A text over the button that it speaks of. */
export const TextButtonGroup = ({
  textString,
  textStringType = 'regular',
  buttonTitle,
  onButtonPress,
  buttonType = 'ghost',
  viewClassName,
  buttonTitleStyle,
  buttonContainerStyle,
  textButtonGroupStyle,
  testId = 'textButtonGroup',
}: Props) => (
  <View style={[styles.group, textButtonGroupStyle]}>
    <Text {...testProps(`txt${testId}`)} type={textStringType} textType="bold" style={styles.text}>
      {textString}
    </Text>
    <Button
      type={buttonType}
      title={buttonTitle}
      textType="bold"
      viewClassName={viewClassName}
      titleStyle={[styles.title, buttonTitleStyle]}
      containerStyle={buttonContainerStyle}
      onPress={onButtonPress}
      testIdButton={`btn${testId}`}
      testIdTitle={`txtButtonTitle${testId}`}
    />
  </View>
);

const styles = createStyles(({ colors }) => ({
  group: { alignItems: 'center' },
  text: { textAlign: 'center', marginBottom: 8 },
  title: { color: colors.white },
}));
