import { useLayoutEffect, useRef } from 'react';
import { Platform, View, type ViewProps } from 'react-native';

const take = () => true;

interface Place {
  setNativeProps(props: ViewProps): void;
  parentElement: { children: Iterable<Place> } | null;
}

/**
 * Takes the touches of the covered views, and hides them from screen readers. Android needs that set on each view
 * beside it.
 */
export function Cover(props: ViewProps) {
  const cover = useRef<View>(null);
  useLayoutEffect(() => {
    if (Platform.OS !== 'android') return;
    const coverPlace = cover.current as unknown as Place;
    const below = [...(coverPlace.parentElement?.children ?? [])].filter((view) => view !== coverPlace);
    const tell = (importantForAccessibility: ViewProps['importantForAccessibility']) => {
      for (const view of below) view.setNativeProps({ importantForAccessibility });
    };
    tell('no-hide-descendants');
    return () => tell('auto');
  }, []);
  return <View ref={cover} accessibilityViewIsModal onStartShouldSetResponder={take} {...props} />;
}
