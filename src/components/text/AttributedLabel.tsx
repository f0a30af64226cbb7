import type { StyleProp, TextStyle } from 'react-native';
import { LinkText } from './LinkText';
import { Text, type TextProps } from './Text';

interface Props extends TextProps {
  /** The whole sentence. */
  attributedString: string;
  /** The highlighted part. */
  activeString: string;
  activeStyle?: StyleProp<TextStyle>;
  /** Makes the part a link. */
  onPressActiveString?: () => void;
  testIdActive?: string;
}

/** A sentence with a highlighted part that may be pressed. */
export function AttributedLabel({
  attributedString,
  activeString,
  activeStyle,
  onPressActiveString,
  testIdActive,
  ...others
}: Props) {
  const at = activeString ? attributedString.lastIndexOf(activeString) : -1;
  if (at < 0) return <Text {...others}>{attributedString}</Text>;

  const Part = onPressActiveString ? LinkText : Text;
  return (
    <Text {...others}>
      {attributedString.slice(0, at)}
      <Part textType="bold" style={activeStyle} onPress={onPressActiveString} testID={testIdActive}>
        {activeString}
      </Part>
      {attributedString.slice(at + activeString.length)}
    </Text>
  );
}
