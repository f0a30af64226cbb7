import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { SvgXml } from 'react-native-svg';
import { drawPin, pinWidth } from './drawPin';
import type { MapMarker, MapViewProps } from './MapViewProps';

/** Milliseconds in which a pin is drawn. */
const DRAWING_MS = 1000;

function Pin({ marker, onPress }: { marker: MapMarker; onPress: () => void }) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true), DRAWING_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Marker
      coordinate={marker}
      title={marker.title}
      zIndex={marker.isInFront ? 1 : 0}
      // An iPhone would draw every pin anew in every frame.
      tracksViewChanges={!isDrawn}
      onPress={onPress}
    >
      <SvgXml xml={drawPin(marker)} width={pinWidth(marker)} height={marker.size} />
    </Marker>
  );
}

/** A map that can be moved and zoomed. */
export function MapView({
  region,
  markers = [],
  onMarkerPress,
  onRest,
  isFixed = false,
  isPinned = false,
  title,
  style,
  testID,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const shownRegion = useRef(region);
  useEffect(() => {
    if (region !== shownRegion.current) map.current?.animateToRegion(region);
    shownRegion.current = region;
  }, [region]);
  return (
    <View pointerEvents={isFixed ? 'none' : 'auto'} style={style}>
      <NativeMap
        ref={map}
        // Apple's map doesn't tell who has moved it.
        provider={PROVIDER_GOOGLE}
        initialRegion={region}
        onRegionChangeComplete={(rest, { isGesture = false }) => onRest?.(rest, isGesture)}
        scrollDuringRotateOrZoomEnabled={!isPinned}
        // Android tells the centre of all that is visible. On a tilted map, that isn't where the pin is.
        pitchEnabled={false}
        moveOnMarkerPress={false}
        toolbarEnabled={false}
        userInterfaceStyle="light"
        accessibilityLabel={title}
        style={StyleSheet.absoluteFill}
        testID={testID}
      >
        {markers.map((marker) => (
          <Pin
            // A new look needs a new pin, because phones keep a picture of it.
            key={[marker.id, marker.sign, marker.color, marker.size].join()}
            marker={marker}
            onPress={() => onMarkerPress?.(marker.id)}
          />
        ))}
      </NativeMap>
    </View>
  );
}
