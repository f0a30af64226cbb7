import type { Animated } from 'react-native';

export const AnimationUtils = {
  interpolate: (value: Animated.Value, inputRange: number[], outputRange: number[] | string[]) =>
    value.interpolate({ inputRange, outputRange }),
};
