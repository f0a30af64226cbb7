import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { useInsets } from '../base/useInsets';

/** True around pages that have the tab bar below them. */
export const AboveTabs = createContext(false);

/**
 * The room of the phone's own buttons. It ends each screen, unless the tab bar does so, and each sheet; what stands above
 * need not think of it.
 */
export function LowerEdge() {
  const { bottom } = useInsets();
  return useContext(AboveTabs) ? null : <View style={{ height: bottom }} />;
}
