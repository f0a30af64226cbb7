import type { StyleProp, ViewStyle } from 'react-native';

/** "denied" has not been decided yet and may be asked for; "blocked" is a no for good. */
export type CameraPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface BarcodeCameraProps {
  isTorchOn?: boolean;
  /** What it sees counts only while it is not paused. */
  isPaused?: boolean;
  /** Gets each code that it sees, again and again while it lies there. */
  onRead: (code: string) => void;
  /** The camera shows nothing, although it is allowed. */
  onFailure: () => void;
  /** What a screen reader calls the picture. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
