/*
 * Turns a plain title into an object with a text, and passes the other props unchanged to the row
 * that does the drawing.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { PictureSource } from '@/platform/PictureProps';
import { ListItem } from './ListItem';

interface Props {
  title: string;
  rightContainer?: { text?: string; subTitle?: string; sign?: PictureSource };
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testPropString?: string;
}

/** A title with its value at the end. */
export const ListRow = ({ title, ...row }: Props) => <ListItem {...row} title={{ text: title }} />;
