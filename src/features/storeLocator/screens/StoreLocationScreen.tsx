import { View } from 'react-native';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { Divider } from '@/components/list/Divider';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreModel } from '@/models/StoreModel';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { FlatList } from '@/platform/FlatList';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ClickCollectStoreCard } from '../components/ClickCollectStoreCard';
import { StoreLocatorMapView } from '../components/StoreLocatorMapView';
import { distanceText } from '../distanceText';
import { useStoreLocator } from '../hooks/useStoreLocator';

/** All stores of the country, on the map and in a list, with directions. */
export function StoreLocationScreen() {
  const { t } = useTranslation();
  const { stores, selected, select, position, region, town, ...locator } = useStoreLocator();
  const choiceDesign = { iconSize: 16, iconColor: theme.colors.aquaTwo };

  const renderStore = ({ item: store }: { item: StoreModel }) => (
    <ClickCollectStoreCard
      store={store}
      distance={distanceText(store.distance)}
      isRow
      isForCollection={false}
      onPress={() => select(store.rmsStoreCode)}
    />
  );
  return (
    <ToolbarPage title={t('discovery:storeLocator')} testIdTitle="txtHeading">
      <View style={styles.choices}>
        <PickerDropdown {...choiceDesign} {...region} testID="ddLocation" />
        {town && <PickerDropdown {...choiceDesign} {...town} testID="ddTown" />}
      </View>
      <StateAwareComponent
        error={locator.error && t('discovery:storesNotLoaded')}
        onErrorPress={locator.load}
        loading={locator.isLoading}
        empty={stores.length === 0}
        emptyText={t('discovery:noStoresHere')}
        renderComponent={
          <>
            <StoreLocatorMapView stores={stores} selected={selected} position={position} onSelect={select} />
            {!selected && (
              <View style={styles.list}>
                <Text textType="bold" style={styles.count}>
                  {t('discovery:numberOfStores', { count: stores.length })}
                </Text>
                <FlatList
                  data={stores}
                  renderItem={renderStore}
                  keyExtractor={({ rmsStoreCode }) => rmsStoreCode}
                  ItemSeparatorComponent={Divider}
                  testID="storeList"
                />
              </View>
            )}
          </>
        }
      />
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors }) => ({
  choices: { padding: 16, gap: 12, backgroundColor: colors.white },
  list: { flex: 1 },
  count: { paddingHorizontal: 16, paddingTop: 16 },
}));
