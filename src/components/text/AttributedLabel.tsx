import type { StyleProp, TextStyle } from 'react-native';
import { LinkText } from './LinkText';
import { Text, type TextProps } from './Text';

interface Props extends TextProps {
  /** The whole sentence. */
  attributedString: string;
  /** The part of it that stands out. */
  activeString: string;
  activeStyle?: StyleProp<TextStyle>;
  /** Makes the part a link. */
  onPressActiveString?: () => void;
}

/** A sentence with one part that stands out and may be pressed. */
export function AttributedLabel({
  attributedString,
  activeString,
  activeStyle,
  onPressActiveString,
  ...others
}: Props) {
  const at = activeString ? attributedString.lastIndexOf(activeString) : -1;
  if (at < 0) return <Text {...others}>{attributedString}</Text>;

  const Part = onPressActiveString ? LinkText : Text;
  return (
    <Text {...others}>
      {attributedString.slice(0, at)}
      <Part textType="bold" style={activeStyle} onPress={onPressActiveString}>
        {activeString}
      </Part>
      {attributedString.slice(at + activeString.length)}
    </Text>
  );
}
