import type { ViewProps } from 'react-native';

export interface SweepProps extends ViewProps {
  /** Both ends of the way, in points from the view's place. */
  from: number;
  to: number;
  /** Milliseconds for one way. */
  duration: number;
}
