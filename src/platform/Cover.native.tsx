import { useLayoutEffect, useRef } from 'react';
import { Platform, View, type ViewProps } from 'react-native';

const take = () => true;

interface Place {
  setNativeProps(props: ViewProps): void;
  parentElement: { children: Iterable<Place> } | null;
}

/**
 * Takes the touches of what it lies over, and keeps screen readers from going there. An Android has to be told so of each
 * view beside it.
 */
export function Cover(props: ViewProps) {
  const cover = useRef<View>(null);
  useLayoutEffect(() => {
    if (Platform.OS !== 'android') return;
    const own = cover.current as unknown as Place;
    const below = [...(own.parentElement?.children ?? [])].filter((view) => view !== own);
    const tell = (importantForAccessibility: ViewProps['importantForAccessibility']) => {
      for (const view of below) view.setNativeProps({ importantForAccessibility });
    };
    tell('no-hide-descendants');
    return () => tell('auto');
  }, []);
  return <View ref={cover} accessibilityViewIsModal onStartShouldSetResponder={take} {...props} />;
}
