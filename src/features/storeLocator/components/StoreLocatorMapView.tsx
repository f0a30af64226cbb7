import { useMemo } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { report } from '@/features/analytics/services/report';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreModel } from '@/models/StoreModel';
import { openDirections } from '@/navigation/openDirections';
import { MapView } from '@/platform/MapView';
import type { Position } from '@/platform/PositionTypes';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { isPlace } from '@/utils/distance';
import { distanceText } from '../distanceText';
import { regionOfStores, storeMarker } from '../mapDesign';
import { ClickCollectStoreCard } from './ClickCollectStoreCard';

interface Props {
  /** Numbered. */
  stores: readonly StoreModel[];
  /** The chosen store. Its address is shown below the map. */
  selected?: StoreModel;
  position?: Position;
  /** Called with a store's code, or an empty one to show the list again. */
  onSelect: (code: string) => void;
}

/** Stores on the map. A press opens directions. */
export function StoreLocatorMapView({ stores, selected, position, onSelect }: Props) {
  const { t, i18n } = useTranslation();
  const region = useMemo(() => regionOfStores(stores, selected), [stores, selected]);
  const markers = useMemo(
    () =>
      stores
        .map((store) => storeMarker(store, { isChosen: store === selected, isInFront: store === selected }))
        .filter(isPlace),
    [stores, selected],
  );

  const showWay = (store: StoreModel) => {
    if (isHybris) report('get_directions', 'click', store.displayName);
    openDirections(store.geoPoint, position);
  };

  return (
    <View style={styles.view}>
      {region && (
        <MapView
          region={region}
          markers={markers}
          onMarkerPress={onSelect}
          language={i18n.language}
          title={t('common:map')}
          style={styles.map}
          testID="storesMap"
        />
      )}
      {selected && (
        <View style={styles.bar} testID="addressBar">
          <ClickCollectStoreCard
            store={selected}
            distance={distanceText(selected.distance)}
            isRow
            isForCollection={false}
            onCancelPress={() => onSelect('')}
          />
          {isPlace(selected.geoPoint) && (
            <Button
              title={t('discovery:directions')}
              onPress={() => showWay(selected)}
              containerStyle={styles.directions}
              testIdButton="btnDirections"
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  view: { flex: 1 },
  map: { flex: 1 },
  bar: { backgroundColor: colors.white, borderTopWidth: 1, borderTopColor: colors.lightGray },
  directions: { marginHorizontal: 16, marginBottom: 16 },
}));
