import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  uri: string;
  isPaused?: boolean;
  repeat?: boolean;
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  onEnd?: () => void;
  onError?: () => void;
}
