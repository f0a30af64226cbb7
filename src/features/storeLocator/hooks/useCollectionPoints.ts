import { useEffect, useMemo, useRef, useState } from 'react';
import type { PlaceDetail } from '@/api/placeSearch';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { checkLocation, getPosition, openLocationSettings } from '@/platform/Position';
import type { Position } from '@/platform/PositionTypes';
import { isHybris } from '@/root';
import { PermissionService } from '@/utils/PermissionService';
import { type CollectionPoint, ShippingType } from '../collectionPoints';
import type { CollectionPointListParams } from '../screens/collectionPointParams';
import { sortByDistance } from '../storeList';
import { defaultPosition } from './useShopperPosition';
import { useStationSearch } from './useStationSearch';

interface Options extends Partial<CollectionPointListParams> {
  navigation: AppNavigation;
  openPlaceSearch: (onPlace: (place: PlaceDetail) => void) => void;
}

/** Collection points around the shopper, or around a place that was searched for. */
export function useCollectionPoints({
  navigation,
  openPlaceSearch,
  shouldShowPlaceSearchScreen = false,
  screenType = isHybris ? ShippingType.Cnc : ShippingType.Mixed,
  shippingDetails,
  clickCollectStores,
}: Options) {
  const [shows, setShows] = useState({
    stores: screenType !== ShippingType.Fodel,
    stations: screenType !== ShippingType.Cnc,
  });
  const [isPositionRefused, setPositionRefused] = useState(false);
  const [centre, setCentre] = useState<Position>(defaultPosition);
  const [place, setPlace] = useState<PlaceDetail>();
  const { search, stations, isLoading, hasFailed } = useStationSearch(
    shippingDetails?.collectionPointPartnerDetails,
  );

  const searchAround = (position: Position) => {
    setCentre(position);
    if (screenType !== ShippingType.Cnc) search(position);
  };
  const isPlaceChosen = useRef(false);
  const findPlace = () =>
    openPlaceSearch((chosenPlace) => {
      isPlaceChosen.current = true;
      setPlace(chosenPlace);
      const { lat: latitude, lng: longitude } = chosenPlace.geometry.location;
      searchAround({ latitude, longitude });
    });

  const wasSearchOpened = useRef(false);
  /** Resolves with false if the shopper refuses to tell the position. */
  const searchAtShopper = async (): Promise<boolean> => {
    const isGranted = await PermissionService.askForLocation();
    // Meanwhile the shopper may have searched for a place.
    if (isPlaceChosen.current) return isGranted;
    setPositionRefused(!isGranted);
    const position = isGranted ? await getPosition() : undefined;
    if (isPlaceChosen.current) return isGranted;
    if (isGranted || isHybris) searchAround(position ?? defaultPosition());
    // Once for each visit: a shopper who comes back without a place wants to see the list.
    if (!isGranted && isHybris && !wasSearchOpened.current) {
      wasSearchOpened.current = true;
      findPlace();
    }
    return isGranted;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: begins with the screen
  useEffect(() => {
    if (!shouldShowPlaceSearchScreen) {
      searchAtShopper();
      return;
    }
    wasSearchOpened.current = true;
    findPlace();
    // The search came first, so leaving it without a place leaves the list too. Hybris shows what is near instead.
    let hasLeft = false;
    const endings = [
      navigation.addListener('blur', () => {
        hasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (!hasLeft || isPlaceChosen.current) return;
        if (isHybris) searchAtShopper();
        else navigation.goBack();
      }),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, []);

  const entries = useMemo(
    () =>
      sortByDistance<CollectionPoint>(
        [...(shows.stations ? (stations ?? []) : []), ...(shows.stores ? (clickCollectStores ?? []) : [])],
        centre,
      ),
    [centre, stations, shows, clickCollectStores],
  );
  return {
    entries,
    centre,
    place,
    shows,
    /** Also until it is known where to search. */
    isLoading: isLoading || (!stations && entries.length === 0 && screenType !== ShippingType.Cnc),
    hasFailed,
    /** Broadleaf shows only the question for the position until it is answered. */
    isAskingForPosition: !isHybris && isPositionRefused && !place,
    toggle: (kind: 'stores' | 'stations') => setShows((before) => ({ ...before, [kind]: !before[kind] })),
    findPlace,
    /** Searches where the shopper has moved the map. */
    searchHere(position: Position) {
      isPlaceChosen.current = true;
      searchAround(position);
    },
    retry: () => searchAround(centre),
    /**
     * Only checks the permission. Closing Android's own dialog also counts as a return, so asking here would never
     * end.
     */
    async returnFromSettings(): Promise<void> {
      if (isPositionRefused && !place && (await checkLocation()) === 'granted') await searchAtShopper();
    },
    /** Returns false if the shopper has to open the settings by hand. */
    allow: async (): Promise<boolean> => (await searchAtShopper()) || openLocationSettings(),
  };
}
