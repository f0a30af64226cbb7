import { useRef } from 'react';
import NativeMap from './MapNativeComponent';
import type { MapViewProps } from './MapViewProps';

/** A map that can be moved and zoomed. */
export function MapView({ region, markers = [], onMarkerPress, onRest, title, ...others }: MapViewProps) {
  const visits = useRef({ region, count: 0 });
  if (visits.current.region !== region) visits.current = { region, count: visits.current.count + 1 };
  return (
    <NativeMap
      {...others}
      aria-label={title}
      region={{ ...region, visit: visits.current.count }}
      markers={markers}
      onMarkerPress={({ nativeEvent }) => onMarkerPress?.(nativeEvent.id)}
      onRest={({ nativeEvent: { isByShopper, ...rest } }) => onRest?.(rest, isByShopper)}
    />
  );
}
