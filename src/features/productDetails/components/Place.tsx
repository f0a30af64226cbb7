import type { PropsWithChildren, RefObject } from 'react';
import { View } from 'react-native';
import type { Places } from '../hooks/usePlaces';

interface Props {
  name: keyof Places;
  places: RefObject<Places>;
}

export const Place = ({ name, places, children }: PropsWithChildren<Props>) => (
  <View
    collapsable={false}
    onLayout={({ nativeEvent: { layout } }) => {
      places.current[name] = layout.y;
    }}
  >
    {children}
  </View>
);
