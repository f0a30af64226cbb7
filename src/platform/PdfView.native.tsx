import { requireNativeComponent } from 'react-native';
import type { PdfViewProps } from './PdfViewProps';

/** The host app draws the document, because Android's web view can't. */
const HostPdfView = requireNativeComponent<Omit<PdfViewProps, 'title'> & { accessibilityLabel: string }>(
  'PdfView',
);

export const PdfView = ({ title, ...props }: PdfViewProps) => (
  <HostPdfView accessibilityLabel={title} {...props} />
);
