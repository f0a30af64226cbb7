import type { UriProps } from 'react-native-svg';
import { Picture } from './Picture';

/** A browser draws vector pictures as it draws others; scripts in them do not run. */
export const RemoteSvg = ({ uri, width, height, testID }: UriProps) => (
  <Picture
    source={uri ?? undefined}
    resizeMode="contain"
    testID={testID}
    style={{ width: Number(width), height: Number(height) }}
  />
);
