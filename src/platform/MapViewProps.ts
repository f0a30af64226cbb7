import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from './PositionTypes';

/** What a map shows: its middle, and how far it reaches in degrees. Without the reach it stays as near as it is. */
export interface MapRegion extends Position {
  latitudeDelta?: number;
  longitudeDelta?: number;
}

export interface MapMarker extends Position {
  id: string;
  /** What a screen reader says. */
  title: string;
  /** The number on it, or a sign. */
  sign?: string | 'tick' | 'parcel';
  color: string;
  /** Height in points. */
  size: number;
  /** Lies above the others. */
  isInFront?: boolean;
}

export interface MapViewProps {
  /** The map moves there whenever this is a new object. The shopper can then move it on. */
  region: MapRegion;
  markers?: readonly MapMarker[];
  onMarkerPress?: (id: string) => void;
  /** The map came to rest: moved by the shopper, or by a new `region`. */
  onRest?: (region: Required<MapRegion>, isByShopper: boolean) => void;
  /** The shopper begins to move it. */
  onMove?: () => void;
  /** A picture that takes no touches. */
  isFixed?: boolean;
  /** Something stands in the middle: zooming keeps it there. */
  isPinned?: boolean;
  language: 'en' | 'ar';
  /** What a screen reader calls the map. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
