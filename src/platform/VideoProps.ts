import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  pause: () => void;
  resume: () => void;
  seek: (seconds: number) => void;
}

export interface VideoLoad {
  /** Seconds. */
  duration: number;
  naturalSize: { width: number; height: number };
}

export interface VideoProps {
  uri: string;
  isPaused?: boolean;
  isMuted?: boolean;
  repeat?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** Also while the app is not in front. */
  playInBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoad?: (event: VideoLoad) => void;
  onEnd?: () => void;
  onError?: () => void;
  ref?: React.Ref<VideoHandle>;
  testID?: string;
}
