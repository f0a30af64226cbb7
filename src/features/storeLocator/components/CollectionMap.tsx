import { useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import type { Position } from '@/platform/PositionTypes';
import { createStyles } from '@/theme/createStyles';
import { isPlace } from '@/utils/distance';
import { type CollectionPoint, pointKey, pointMarker } from '../collectionPoints';
import { createRegion, REACH, regionOfPlaces } from '../mapDesign';

/** Number of places that the first view includes; others are further away. */
const NEAREST = 6;

interface Props {
  style?: StyleProp<ViewStyle>;
  entries: readonly CollectionPoint[];
  centre: Position;
  onEntryPress: (entry: CollectionPoint) => void;
  /** Looks where the shopper has moved the map. */
  onSearchHere: (position: Position) => void;
}

/** Places on a map, with a button to search again once it has been moved. */
export function CollectionMap({ style, entries, centre, onEntryPress, onSearchHere }: Props) {
  const { t, i18n } = useTranslation();
  const [hasMoved, setMoved] = useState(false);
  const middle = useRef(centre);
  const region = useMemo(
    () =>
      (entries.length > 0 &&
        regionOfPlaces([centre, ...entries.slice(0, NEAREST).map(({ geoPoint }) => geoPoint)])) ||
      createRegion(centre, REACH.town),
    [entries, centre],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: wherever the app sends the map, it has searched
  useEffect(() => setMoved(false), [region]);
  const markers = useMemo(
    () => entries.map((entry, index) => pointMarker(entry, { number: index + 1 })).filter(isPlace),
    [entries],
  );
  return (
    <View style={[styles.view, style]}>
      <MapView
        region={region}
        markers={markers}
        onMarkerPress={(key) => {
          const entry = entries.find((one) => pointKey(one) === key);
          if (entry) onEntryPress(entry);
        }}
        onRest={(rest, isByShopper) => {
          middle.current = { latitude: rest.latitude, longitude: rest.longitude };
          if (isByShopper) setMoved(true);
        }}
        language={i18n.language}
        title={t('common:map')}
        style={styles.view}
        testID="pointsMap"
      />
      {hasMoved && (
        <Button
          size="small"
          icon="search"
          iconSize={16}
          title={t('fodel:searchThisArea')}
          onPress={() => {
            setMoved(false);
            onSearchHere(middle.current);
          }}
          containerStyle={styles.here}
          testIdButton="btnSearchArea"
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  view: { flex: 1 },
  here: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    borderRadius: 24,
    paddingHorizontal: 20,
    boxShadow: '0 2px 12px rgba(20, 22, 27, 0.24)',
  },
}));
