import { RetryNotice } from '@/components/state/RetryNotice';
import { Skeleton } from '@/components/state/Skeleton';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { findStore } from '@/features/storeLocator/storeList';
import { useTranslation } from '@/i18n/useTranslation';
import { CollectPlace } from '../components/CollectPlace';
import type { DeliveryStep } from './useDeliveryStep';
import type { PlaceScreens } from './usePlaceScreens';

interface Props {
  step: DeliveryStep;
  isDefaultStore: boolean;
  onDefaultPress: () => void;
  places: PlaceScreens;
}

const PLACE = [{ x: 0, y: 0, width: 380, height: 72, radius: 12 }];

export function CollectSection(props: Props) {
  const { t } = useTranslation();
  const { mode, storeCode } = props.step.choice;
  const { deliveryEstimateMessage } = props.step.promise;
  if (mode === 'point') {
    return (
      <CollectPlace
        place={props.step.station}
        isStore={false}
        takesCash={props.step.isCashAtPoint}
        readyText={deliveryEstimateMessage}
        // The list also has the shop's stores.
        isLoading={props.step.stores.isLoading}
        onChoosePress={props.places.openPointList}
        onSearchPress={props.places.openPointSearch}
      />
    );
  }

  const { stores, isLoading, error, retry } = props.step.stores;
  if (isLoading || error || stores.length === 0) {
    return (
      <Card title={t('checkOut:selectStoreTitle')} testID="noStoreYet">
        {isLoading && <Skeleton blocks={PLACE} height={72} />}
        {error !== '' && <RetryNotice text={error} onRetryPress={retry} />}
        {!isLoading && !error && <Text>{t('checkOut:noStoreHasAll')}</Text>}
      </Card>
    );
  }
  const store = findStore(stores, storeCode);
  return (
    <CollectPlace
      place={store}
      isStore
      readyText={deliveryEstimateMessage}
      onChoosePress={props.places.openStoreMap}
      onSearchPress={props.places.openStoreSearch}
      isDefault={props.isDefaultStore}
      onDefaultPress={props.step.isSignedIn && store?.isDefault === false ? props.onDefaultPress : undefined}
    />
  );
}
