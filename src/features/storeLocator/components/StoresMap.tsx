import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import { isHybris } from '@/root';
import { isPlace } from '@/utils/distance';
import type { StoreChoice } from '../hooks/useStoreChoice';
import { REACH, regionOfStores, storeMarker } from '../mapDesign';

interface Props {
  choice: StoreChoice;
  style?: StyleProp<ViewStyle>;
}

/** The stores on the map. Broadleaf shows only the one in view, as a picture. */
export function StoresMap({ choice, style }: Props) {
  const { i18n } = useTranslation();
  const { stores, activeIndex, chosenStore, isChosen, show } = choice;
  const active = stores[activeIndex];

  const region = useMemo(() => regionOfStores(stores, active, REACH.town), [active, stores]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is marked follows from the chosen store
  const markers = useMemo(
    () =>
      (isHybris ? stores : stores.filter((store) => store === active))
        .map((store) => storeMarker(store, { isChosen: isChosen(store), isInFront: store === active }))
        .filter(isPlace),
    [stores, active, chosenStore],
  );
  if (!region) return null;
  return (
    <MapView
      region={region}
      markers={markers}
      onMarkerPress={(code) => show(stores.findIndex(({ rmsStoreCode }) => rmsStoreCode === code))}
      isFixed={!isHybris}
      language={i18n.language}
      title={active?.displayName ?? ''}
      style={style}
      testID="storesMap"
    />
  );
}
