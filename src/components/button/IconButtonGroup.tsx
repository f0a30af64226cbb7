import { type StyleProp, type TextStyle, View } from 'react-native';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { testProps } from '../AutomationUtils';
import { FontIcon } from '../text/FontIcon';
import { Button } from './Button';

interface Props {
  iconName: string;
  iconColor?: string;
  buttonTextTitle: string;
  onPressTextButton?: () => void;
  testIdIcon?: string;
  testIdButton?: string;
  isTokenizedUIRevampEnabled?: boolean;
  tokenTextStyle?: StyleProp<TextStyle>;
}

/** An icon with a link beside it. */
export const IconButtonGroup = ({
  iconName,
  iconColor = theme.colors.lightGrayTwo,
  buttonTextTitle,
  onPressTextButton,
  testIdIcon = 'testIdIcon',
  testIdButton = 'testIdButton',
  isTokenizedUIRevampEnabled,
  tokenTextStyle,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <FontIcon name={iconName} color={iconColor} testID={testIdIcon} />
    </View>
    <View {...testProps(testIdButton)} style={styles.link}>
      <Button
        type="link"
        size="small"
        title={buttonTextTitle}
        onPress={onPressTextButton}
        numberOfLines={isHybris ? 2 : 3}
        titleStyle={styles.title}
        containerStyle={styles.button}
        testIdTitle="txtIdButton"
        testIdButton="btnIdButton"
        isTokenizedUIRevampEnabled={isTokenizedUIRevampEnabled}
        tokenTextStyle={tokenTextStyle}
      />
    </View>
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: isHybris ? '10%' : '8%' },
  link: { width: '90%' },
  button: { alignSelf: 'flex-start' },
  title: { color: colors.gray, textAlign: 'left', ...(!isHybris && { fontSize: 14 }) },
}));
