import { useMemo } from 'react';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import type { StoreStock } from '@/features/product/models/StoreStock';
import { createRegion, REACH, regionOfPlaces } from '@/features/storeLocator/mapDesign';
import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import type { Position } from '@/platform/PositionTypes';
import { createStyles } from '@/theme/createStyles';
import { isPlace } from '@/utils/distance';
import { stockColor } from '../stockColor';

interface Props {
  stores: readonly StoreStock[];
  /** The store whose card is open. */
  selectedStore?: StoreStock;
  onPress: (store: StoreStock) => void;
}

/** Stores on the map, coloured by their stock. */
export function FoundStoresMap({ stores, selectedStore, onPress }: Props) {
  const { t, i18n } = useTranslation();
  const isTokenDesign = useTokenDesign();
  const code = selectedStore?.code;
  const region = useMemo(() => {
    const store = stores.find((one) => one.code === code);
    return isPlace(store) ? createRegion(store, REACH.quarter) : regionOfPlaces(stores);
  }, [stores, code]);
  const markers = useMemo(
    () =>
      stores
        .filter((store): store is StoreStock & Position => isPlace(store))
        .map((store) => ({
          id: store.code,
          latitude: store.latitude,
          longitude: store.longitude,
          title: `${store.name}: ${store.status}`,
          color: stockColor(store.statusCode, isTokenDesign),
          size: store.code === code ? 64 : 32,
          isInFront: store.code === code,
        })),
    [stores, code, isTokenDesign],
  );
  if (!region) return null;
  return (
    <MapView
      region={region}
      markers={markers}
      onMarkerPress={(id) => {
        const store = stores.find((one) => one.code === id);
        if (store) onPress(store);
      }}
      language={i18n.language}
      title={t('common:map')}
      style={styles.map}
      testID="foundStoresMap"
    />
  );
}

const styles = createStyles(() => ({ map: { height: '38%' } }));
