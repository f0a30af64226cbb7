import { View } from 'react-native';
import type { PdfViewProps } from './PdfViewProps';

/** Browsers show such documents themselves. */
export const PdfView = ({ url, title, style, testID }: PdfViewProps) => (
  <View style={style}>
    <iframe src={url} title={title} data-testid={testID} style={{ border: 0, flex: 1 }} />
  </View>
);
