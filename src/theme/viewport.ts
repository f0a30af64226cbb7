import { Dimensions } from 'react-native';

/** The window as it was at the start. */
export function buildViewport() {
  const { width, height } = Dimensions.get('window');
  return { width, height, dividerWidth: width - 40 };
}
