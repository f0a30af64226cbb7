import type { Ref } from 'react';
import { RetryNotice } from '@/components/state/RetryNotice';
import { Skeleton } from '@/components/state/Skeleton';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AddressForm, type AddressFormHandle } from '@/features/address/form/AddressForm';
import type { ContactValues } from '@/features/address/form/AddressValues';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { DeliveryAddresses } from '../components/DeliveryAddresses';
import type { DeliveryStep } from './useDeliveryStep';
import type { PlaceScreens } from './usePlaceScreens';

interface Props {
  step: DeliveryStep;
  form: Ref<AddressFormHandle>;
  contact?: ContactValues;
  formAddress?: Address;
  places: PlaceScreens;
}

/** An address, with a link below it. */
const OUTLINE = { blocks: [{ x: 0, y: 0, width: 380, height: 188, radius: 12 }], height: 229 };

/** Choice of the address, and of a day for large items. Shoppers without an address enter one here. */
export function HomeSection({ step, form, contact, formAddress, places }: Props) {
  const { t } = useTranslation();
  const { addresses, choice, addressRequest } = step;
  if (addressRequest.isLoading || addressRequest.error) {
    return (
      <Card title={t('checkOut:deliveryAddress')}>
        {addressRequest.isLoading && <Skeleton {...OUTLINE} />}
        {addressRequest.error !== '' && (
          <RetryNotice text={addressRequest.error} onRetryPress={addressRequest.retry} />
        )}
      </Card>
    );
  }
  if (addresses.length === 0) {
    return (
      <Card title={t('checkOut:addShippingAddress')} testID="newAddress">
        <AddressForm
          ref={form}
          isInStep
          existingAddress={formAddress}
          contact={contact}
          isMapEnabled={ConfigHelper.isEnabledMapFeature()}
          onAreaChange={step.clearAddress}
        />
      </Card>
    );
  }
  return (
    <Card title={t('checkOut:deliveryAddress')} testID="homeAddresses">
      <DeliveryAddresses
        addresses={addresses}
        chosenId={choice.address?.id}
        onChoose={step.chooseAddress}
        onAddPress={places.openNewAddress}
        onEditPress={places.openAddressEditor}
        onPinPress={ConfigHelper.isEnabledMapFeature() ? places.openAddressMap : undefined}
      />
    </Card>
  );
}
