import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { SvgXml } from 'react-native-svg';
import { drawPin, pinWidth } from './drawPin';
import type { MapViewProps } from './MapViewProps';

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
          <Marker
            // A new look needs a new marker, because Android keeps a picture of it.
            key={[marker.id, marker.sign, marker.color, marker.size].join()}
            coordinate={marker}
            title={marker.title}
            zIndex={marker.isInFront ? 1 : 0}
            onPress={() => onMarkerPress?.(marker.id)}
          >
            <SvgXml xml={drawPin(marker)} width={pinWidth(marker)} height={marker.size} />
          </Marker>
        ))}
      </NativeMap>
    </View>
  );
}
