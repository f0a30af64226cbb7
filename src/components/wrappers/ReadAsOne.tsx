import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';

/**
 * A view that screen readers treat as one element, read by its name. iOS skips the name without `accessible`. Android reads
 * it anyway, and with `accessible` would no longer read it as part of a tile around it. Phones leave out views that only
 * have a name, unless told not to.
 */
export const ReadAsOne = (props: ViewProps & { ref?: Ref<View> }) => (
  <View accessible={PlatformUtils.isIOS()} collapsable={false} {...props} />
);
