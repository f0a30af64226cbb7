import { View, type ViewProps } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';

/**
 * What screen readers take for one thing, by its name. An iPhone passes over a name without "accessible"; an Android knows
 * it by then, and would no longer read it as a part of the tile around it.
 */
export const ReadAsOne = (props: ViewProps) => <View accessible={PlatformUtils.isIOS()} {...props} />;
