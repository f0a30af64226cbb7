import { View, type ViewProps } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';

/**
 * A view that screen readers treat as one element, read by its name. iOS skips the name without `accessible`. Android reads
 * it anyway, and with `accessible` would no longer read it as part of a tile around it.
 */
export const ReadAsOne = (props: ViewProps) => <View accessible={PlatformUtils.isIOS()} {...props} />;
