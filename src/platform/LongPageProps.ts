import type { ReactElement, Ref } from 'react';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  RefreshControlProps,
  StyleProp,
  ViewStyle,
} from 'react-native';

/** The way to scroll, which a list and a plain page share. */
export interface PageScroller {
  getScrollResponder: () => { scrollTo?: (to: { y: number; animated?: boolean }) => void } | null | undefined;
}

export interface LongPageProps<Row extends object> {
  ref?: Ref<PageScroller>;
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Number of rows that are drawn at once. */
  firstRows: number;
  header?: ReactElement;
  footer?: ReactElement;
  refreshControl?: ReactElement<RefreshControlProps>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Height reserved for a row that has not been drawn yet. */
export const USUAL_HEIGHT = 280;
