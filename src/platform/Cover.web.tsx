import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { Focus } from './Focus';

/** Takes the presses of the covered elements, and hides them from keyboards and screen readers. */
export function Cover(props: ViewProps) {
  const cover = useRef<View>(null);
  useLayoutEffect(() => {
    const node = cover.current as unknown as HTMLElement;
    const below = ([...node.parentElement!.children] as HTMLElement[]).filter(
      (element) => element !== node && !element.inert,
    );
    for (const element of below) element.inert = true;
    return () => {
      for (const element of below) element.inert = false;
      Focus.settle();
    };
  }, []);
  return <View ref={cover} {...props} />;
}
