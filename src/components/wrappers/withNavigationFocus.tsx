/*
 * Wraps a component so that it receives navigation, route and focus from React Navigation's hooks
 * as properties. The wrapper must be drawn inside a navigator's screen, since useRoute throws
 * elsewhere.
 */
import {
  type NavigationProp,
  type RouteProp,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { ComponentType } from 'react';

export interface NavigationFocusProps {
  navigation: NavigationProp<Record<string, object | undefined>>;
  route: RouteProp<Record<string, object | undefined>>;
  isFocused: boolean;
}

/** Tells a component which screen it stands on, and whether that one is in front. */
export function withNavigationFocus<Own extends NavigationFocusProps>(Component: ComponentType<Own>) {
  return function WithNavigationFocus(props: Omit<Own, keyof NavigationFocusProps>) {
    const navigation = useNavigation();
    const route = useRoute();
    const isFocused = useIsFocused();
    // The three values follow the spread, so they win over properties of the same names.
    return <Component {...(props as Own)} navigation={navigation} route={route} isFocused={isFocused} />;
  };
}
