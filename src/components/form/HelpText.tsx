import type { StyleProp, TextStyle } from 'react-native';
import { testProps } from '../AutomationUtils';
import { Text } from '../text/Text';

interface Props {
  text: string;
  textStyle?: StyleProp<TextStyle>;
}

export const HelpText = ({ text, textStyle }: Props) => (
  <Text type="small" style={textStyle} {...testProps('txtHelpText')}>
    {text}
  </Text>
);
