import type { ViewProps } from 'react-native';

export interface SweepProps extends ViewProps {
  /** Start and end, in points from the view's own position. */
  from: number;
  to: number;
  /** Milliseconds from start to end. */
  duration: number;
}
