import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { useInsets } from '../base/useInsets';

/** True around pages that have the tab bar below them. */
export const AboveTabs = createContext(false);

/** The space for the phone's own buttons at the end of a screen or sheet. Content above need not consider it. */
export function BottomInset() {
  const { bottom } = useInsets();
  return useContext(AboveTabs) ? null : <View style={{ height: bottom }} />;
}
