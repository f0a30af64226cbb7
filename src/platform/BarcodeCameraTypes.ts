import type { StyleProp, ViewStyle } from 'react-native';

/** "denied" may still be asked for; "blocked" may not. */
export type { PermissionStatus as CameraPermission } from 'react-native-permissions';

export interface BarcodeCameraProps {
  isTorchOn?: boolean;
  /** Codes are ignored while paused. */
  isPaused?: boolean;
  /** Called with each code, repeatedly while it is in view. */
  onRead: (code: string) => void;
  /** The camera shows nothing, although it is allowed. */
  onFailure: () => void;
  /** The picture's name for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
