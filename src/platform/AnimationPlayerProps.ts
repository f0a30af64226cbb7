import type { StyleProp, ViewStyle } from 'react-native';
import type { Animation } from '@/theme/images/Animation';

export interface AnimationPlayerProps {
  source: Animation;
  style?: StyleProp<ViewStyle>;
  /** False keeps the first picture. */
  isPlaying?: boolean;
  loop?: boolean;
  speed?: number;
}
