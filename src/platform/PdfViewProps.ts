import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** The document's address. */
  url: string;
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
