import { useEffect, useState } from 'react';
import type { PlaceDetail } from '@/api/placeSearch';
import { lookUpPlace, type MapPlace } from '@/features/address/services/findAreaOfPlace';
import type { MapRegion } from '@/platform/MapViewProps';
import { checkLocation, getPosition, isLocationOn, requestLocation } from '@/platform/Position';
import type { LocationPermission, Position } from '@/platform/PositionTypes';
import { distanceBetween, isPlace } from '@/utils/distance';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { withTimeout } from '@/utils/withTimeout';
import { defaultPosition } from '../hooks/useShopperPosition';
import { createRegion, REACH } from '../mapDesign';

/** Milliseconds to wait for the place's name. The pin works without one. */
const TIMEOUT_MS = 5000;
/** Kilometres that the pin can move before the found name no longer applies. */
const SAME_PLACE = 0.3;

interface Access {
  permission: LocationPermission;
  isOn: boolean;
}

/** State of a pin in the middle of the map: position, name of the place, and how to move it. `start` is an existing pin. */
export function usePin(start?: Position & { formattedAddress?: string }) {
  const startPlace = isPlace(start) ? start : undefined;
  const [region, setRegion] = useState<MapRegion>(() =>
    createRegion(startPlace ?? defaultPosition(), REACH.street),
  );
  const [pin, setPin] = useState<Position>(startPlace ?? defaultPosition());
  const [namedPlace, setNamedPlace] = useState<{ place: MapPlace; at: Position } | undefined>(
    startPlace?.formattedAddress
      ? {
          place: { formattedAddress: startPlace.formattedAddress, regions: [], area: '' },
          at: startPlace,
        }
      : undefined,
  );
  /** False while the pin is at its first position. */
  const [isPlaced, setPlaced] = useState(startPlace !== undefined);
  const [access, setAccess] = useState<Access>();
  const [isSearching, setSearching] = useState(false);
  const [isNaming, setNaming] = useState(false);
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [ignoreEarlierMoves] = useState(lateResponseGuard);

  const readAccess = async (askPermission: () => Promise<LocationPermission>): Promise<Access> => {
    const [permission, isOn] = [await askPermission(), await isLocationOn()];
    setAccess({ permission, isOn });
    return { permission, isOn };
  };

  /** Only the last position counts. The answer names the place, but never moves the pin. */
  const findPlaceName = async (at: Position) => {
    const isCurrent = ignoreEarlier();
    setNaming(true);
    try {
      const mapPlace = await withTimeout(TIMEOUT_MS, lookUpPlace(at));
      if (!isCurrent() || !mapPlace) return;
      setNamedPlace({ place: mapPlace, at });
    } catch (error) {
      Logger.info('The pin’s address was not found', (error as Error).message);
    } finally {
      if (isCurrent()) setNaming(false);
    }
  };

  const goTo = (position: Position) => {
    ignoreEarlierMoves();
    setRegion(createRegion(position, REACH.street));
    // Counts at once, even while the map is still moving there.
    setPin(position);
    setPlaced(true);
  };

  const locate = async (askPermission: () => Promise<LocationPermission>): Promise<boolean> => {
    const isWanted = ignoreEarlierMoves();
    setSearching(true);
    const { permission, isOn } = await readAccess(askPermission);
    const position = permission === 'granted' && isOn ? await getPosition(true) : undefined;
    setSearching(false);
    // A pin that the shopper has placed meanwhile stays.
    if (position && isWanted()) goTo(position);
    return position !== undefined;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: begins with the screen
  useEffect(() => {
    if (startPlace) readAccess(checkLocation);
    else locate(requestLocation);
  }, []);

  return {
    region,
    pin,
    place: namedPlace && distanceBetween(namedPlace.at, pin) < SAME_PLACE ? namedPlace.place : undefined,
    isPlaced,
    isSearching,
    /** True while the place's name is loading. */
    isNaming,
    access,
    onRest(rest: MapRegion, isByShopper: boolean) {
      const at = { latitude: rest.latitude, longitude: rest.longitude };
      setPin(at);
      if (isByShopper) {
        ignoreEarlierMoves();
        setPlaced(true);
      }
      findPlaceName(at);
    },
    /** Called when the shopper asks for it, so the phone shows its permission dialog again if it can. */
    locate: () => locate(requestLocation),
    goToPlace: ({ geometry }: PlaceDetail) =>
      goTo({ latitude: geometry.location.lat, longitude: geometry.location.lng }),
    /** The shopper may have changed the phone's settings. */
    async readAccessAgain() {
      const { permission, isOn } = await readAccess(checkLocation);
      if (!isPlaced && permission === 'granted' && isOn) await locate(checkLocation);
    },
  };
}

export type PinState = ReturnType<typeof usePin>;
