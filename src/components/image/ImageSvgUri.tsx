import type { UriProps } from 'react-native-svg';
import { RemoteSvg } from '@/platform/RemoteSvg';

/** A vector picture from an address. */
export const ImageSvgUri = (props: UriProps) => <RemoteSvg {...props} />;
