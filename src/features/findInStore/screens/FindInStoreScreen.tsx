import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { StoreStock } from '@/features/product/models/StoreStock';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { openDirections } from '@/navigation/openDirections';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { addressLabel } from '../addressLabel';
import { FoundStoresMap } from '../components/FoundStoresMap';
import { RegionList } from '../components/RegionList';
import { StoreCard } from '../components/StoreCard';
import { StoreList } from '../components/StoreList';
import { useFindInStore } from '../hooks/useFindInStore';
import { useStoreRegions } from '../hooks/useStoreRegions';

export interface FindInStoreParams {
  /** The chosen size, where there are sizes. */
  productCode?: string;
}

/** Finds stores that have an article. */
function FindInStore({ productCode = '' }: FindInStoreParams) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const regions = useStoreRegions();
  const { finding, position, ...actions } = useFindInStore(productCode);
  const addresses = useSelector(UserSelector.getUserAddresses);
  const areaCode = useSelector(AreaSelectionSelector.getAreaCode);
  const nearby = addressLabel(addresses, areaCode);
  const label = nearby && t(nearby);
  const { view, card, stores } = finding;

  const showDirections = (store: StoreStock) => {
    const { name, status, latitude, longitude } = store;
    AnalyticsServiceHelper.trackGa4CustomEvent('get_directions', {
      productCode,
      item_list_name: name,
      stockStatus: status,
      latitude,
      longitude,
    });
    openDirections(store, position.current);
  };
  const searchRegion = () =>
    navigation.navigate('findInStoreSearch', {
      regions: regions.regions,
      onRegionPress: actions.chooseRegion,
    });

  return (
    <ToolbarPage title={t('discovery:findInStore')}>
      {stores.length > 0 && (
        <FoundStoresMap
          stores={stores}
          selectedStore={view === 'card' ? card?.store : undefined}
          onPress={actions.open}
        />
      )}
      <View style={[styles.panel, stores.length > 0 && styles.overMap]}>
        {view === 'regions' && (
          <RegionList
            regions={regions.regions}
            hasFailed={regions.hasFailed}
            onRetry={regions.load}
            onPress={actions.chooseRegion}
          />
        )}
        {view === 'stores' && (
          <StoreList
            finding={finding}
            label={label}
            onStorePress={actions.open}
            onMorePress={actions.loadMore}
            onBackPress={actions.goBack}
            onRegionPress={searchRegion}
          />
        )}
        {view === 'card' && card && (
          <StoreCard
            card={card}
            label={label}
            onBackPress={actions.goBack}
            onRetry={() => actions.reloadStore(card.store)}
            onDirectionsPress={showDirections}
          />
        )}
      </View>
    </ToolbarPage>
  );
}

/** Another article gets a new page, so it never shows the stores of the last one. */
export function FindInStoreScreen() {
  const params = useParams<'findInStoreScreen'>();
  return <FindInStore key={params.productCode} {...params} />;
}

const styles = createStyles(({ colors }) => ({
  panel: { flex: 1, backgroundColor: colors.white },
  overMap: { marginTop: -12, borderTopStartRadius: 16, borderTopEndRadius: 16 },
}));
