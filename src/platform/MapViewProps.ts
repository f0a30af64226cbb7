import type { StyleProp, ViewStyle } from 'react-native';
import type { Region } from 'react-native-maps';
import type { Position } from './PositionTypes';

/** The shown part of a map: its centre, and its size in degrees. */
export type MapRegion = Region;

export interface MapMarker extends Position {
  id: string;
  /** Text for screen readers. */
  title: string;
  /** The number on it, or the name of an icon. */
  sign?: number | 'tick' | 'parcel';
  color: string;
  /** Height in points. */
  size: number;
  /** Draws it above the others. */
  isInFront?: boolean;
}

export interface MapViewProps {
  /** The map moves there whenever this is a new object. The shopper can then move it on. */
  region: MapRegion;
  markers?: readonly MapMarker[];
  onMarkerPress?: (id: string) => void;
  /** The map came to rest: moved by the shopper, or by a new `region`. */
  onRest?: (region: MapRegion, isByShopper: boolean) => void;
  /** A picture that takes no touches. */
  isFixed?: boolean;
  /** Keeps the centre while zooming, because something marks it. */
  isPinned?: boolean;
  language: string;
  /** The map's name for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
