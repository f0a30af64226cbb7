import type { StyleProp, ViewStyle } from 'react-native';
import type { Animation } from '@/theme/images/Animation';

export interface AnimationPlayerProps {
  source: Animation;
  style?: StyleProp<ViewStyle>;
  /** Off, it waits on its first picture. */
  isPlaying?: boolean;
  loop?: boolean;
  speed?: number;
  /** After the last picture of one that does not start again. */
  onFinish?: () => void;
  testID?: string;
}
