import type * as Leaflet from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { prefersReducedMotion } from './browser/prefersReducedMotion';
import { drawPin, pinWidth } from './drawPin';
import type { MapMarker, MapRegion, MapViewProps } from './MapViewProps';

const TILES = '/svc/maps/tiles';
const RETRY_PAUSE_MS = 3000;
const LEVELS = { minZoom: 4, maxZoom: 18 };

/** The library is fetched with the first map that is shown. */
async function loadLibrary(): Promise<typeof Leaflet> {
  const [library] = await Promise.all([import('leaflet'), import('leaflet/dist/leaflet.css')]);
  return library.default ?? library;
}

function regionOf(map: Leaflet.Map): MapRegion {
  const { lat: latitude, lng: longitude } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** Zoom level for a region. */
function levelFor(map: Leaflet.Map, { latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const [up, aside] = [latitudeDelta / 2, longitudeDelta / 2];
  return map.getBoundsZoom([
    [latitude - up, longitude - aside],
    [latitude + up, longitude + aside],
  ]);
}

/** A map that can be moved and zoomed, by touch, wheel and keyboard. */
export function MapView({
  region,
  markers = [],
  onMarkerPress,
  onRest,
  isFixed = false,
  isPinned = false,
  language,
  title,
  style,
  testID,
}: MapViewProps) {
  const frame = useRef<View>(null);
  const [openedMap, setOpenedMap] = useState<{ map: Leaflet.Map; library: typeof Leaflet }>();
  /** The shopper has moved the map since it last came to rest. */
  const isTouched = useRef(false);
  const start = useRef(region);

  const rest = useEffectEvent((map: Leaflet.Map) => {
    const isByShopper = isTouched.current;
    isTouched.current = false;
    onRest?.(regionOf(map), isByShopper);
  });
  const press = useEffectEvent((id: string) => onMarkerPress?.(id));

  useEffect(() => {
    let newMap: Leaflet.Map | undefined;
    let retryTimer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    const listening = new AbortController();
    const box = frame.current as unknown as HTMLElement;
    const sizes = new ResizeObserver(() => newMap?.invalidateSize({ animate: false }));
    const move = () => {
      isTouched.current = true;
    };

    const openMap = async () => {
      try {
        const library = await loadLibrary();
        if (isGone) return;
        const zoomCentre = isPinned ? 'center' : true;
        newMap = library.map(box, {
          ...LEVELS,
          zoomSnap: 0.5,
          zoomControl: false,
          attributionControl: false,
          dragging: !isFixed,
          keyboard: !isFixed,
          touchZoom: !isFixed && zoomCentre,
          scrollWheelZoom: !isFixed && zoomCentre,
          doubleClickZoom: !isFixed && zoomCentre,
          boxZoom: false,
        });
        const map = newMap;
        map.setView([start.current.latitude, start.current.longitude], 12);
        map.setZoom(levelFor(map, start.current), { animate: false });
        map.on('moveend', () => rest(map));
        map.on('dragstart', move);
        for (const event of isFixed ? [] : ['wheel', 'keydown', 'dblclick', 'touchmove']) {
          box.addEventListener(event, move, { passive: true, signal: listening.signal });
        }
        sizes.observe(box);
        setOpenedMap({ map, library });
        rest(map);
      } catch {
        // The connection may come back while the shopper looks.
        if (!isGone) retryTimer = setTimeout(openMap, RETRY_PAUSE_MS);
      }
    };
    openMap();
    return () => {
      isGone = true;
      listening.abort();
      clearTimeout(retryTimer);
      sizes.disconnect();
      newMap?.remove();
    };
  }, [isFixed, isPinned]);

  useEffect(() => {
    if (!openedMap) return;
    const tiles = openedMap.library.tileLayer(`${TILES}/${language}/{z}/{x}/{y}`, {
      ...LEVELS,
      keepBuffer: 4,
    });
    // Tiles overlap a little, which hides their edges between two zoom levels.
    tiles.on('tileloadstart', ({ tile }) => {
      Object.assign(tile.style, { width: '258px', height: '258px', margin: '-1px', mixBlendMode: 'normal' });
    });
    tiles.addTo(openedMap.map);
    return () => void tiles.remove();
  }, [openedMap, language]);

  useEffect(() => {
    if (!openedMap || region === start.current) return;
    start.current = region;
    isTouched.current = false;
    const { map } = openedMap;
    // The map may have had no height until now.
    map.invalidateSize({ animate: false });
    map.setView([region.latitude, region.longitude], levelFor(map, region), {
      animate: !prefersReducedMotion(),
    });
  }, [openedMap, region]);

  useEffect(() => {
    if (!openedMap) return;
    const { map, library } = openedMap;
    const pins = markers.map((marker) => {
      const width = pinWidth(marker);
      const pin = library.marker([marker.latitude, marker.longitude], {
        icon: library.divIcon({
          html: drawPin(marker),
          className: '',
          iconSize: [width, marker.size],
          iconAnchor: [width / 2, marker.size],
        }),
        zIndexOffset: marker.isInFront ? 1000 : 0,
        keyboard: !isFixed,
      });
      pin.on('click', () => press(marker.id));
      pin.addTo(map);
      describe(pin, marker);
      return pin;
    });
    return () => {
      for (const marker of pins) marker.remove();
    };
  }, [openedMap, markers, isFixed]);

  return (
    <View
      ref={frame}
      role="region"
      aria-label={title}
      testID={testID}
      // The library counts from the left, also on a page that is read from the right.
      style={[{ overflow: 'hidden', backgroundColor: '#f6f3ec', zIndex: 0 }, style, { direction: 'ltr' }]}
    />
  );
}

function describe(marker: Leaflet.Marker, { id, title }: MapMarker): void {
  const element = marker.getElement()!;
  element.setAttribute('aria-label', title);
  element.title = title;
  element.style.filter = 'drop-shadow(0 2px 3px rgb(0 0 0 / .3))';
  element.dataset.testid = 'icoMarker';
  element.dataset.marker = id;
}
