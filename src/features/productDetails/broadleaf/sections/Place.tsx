import type { PropsWithChildren, RefObject } from 'react';
import { View } from 'react-native';

/** Sections that others lead to: where each begins in the column. */
export type Places = Partial<Record<'reviews' | 'look', number>>;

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
