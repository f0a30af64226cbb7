import type { PropsWithChildren, RefObject } from 'react';
import { View } from 'react-native';
import type { ScrollTargets } from '../hooks/useScrollTargets';

interface Props {
  name: keyof ScrollTargets;
  scrollTargets: RefObject<ScrollTargets>;
}

export const ScrollTarget = ({ name, scrollTargets, children }: PropsWithChildren<Props>) => (
  <View
    ref={(view) => {
      scrollTargets.current[name] = view;
    }}
    collapsable={false}
  >
    {children}
  </View>
);
