import { requireNativeComponent } from 'react-native';
import type { PdfViewProps } from './PdfViewProps';

/** The host app draws it: Android's web view has no pages for such a document. */
const HostPdfView = requireNativeComponent<Omit<PdfViewProps, 'title'> & { accessibilityLabel: string }>(
  'PdfView',
);

export const PdfView = ({ title, ...props }: PdfViewProps) => (
  <HostPdfView accessibilityLabel={title} {...props} />
);
