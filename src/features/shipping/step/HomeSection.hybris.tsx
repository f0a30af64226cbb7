import type { Ref } from 'react';
import { useSelector } from 'react-redux';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AddressUpdateCard } from '@/features/address/book/AddressUpdateCard';
import { AddressForm, type AddressFormHandle } from '@/features/address/form/AddressForm';
import type { ContactValues } from '@/features/address/form/AddressValues';
import { flattenEntries, isVirtual } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { DeliveryAddresses } from '../components/DeliveryAddresses';
import { LeaveAtDoorStepView } from '../components/LeaveAtDoorStepView';
import { SpeedChoice } from '../components/SpeedChoice';
import { listOfferedModes } from '../hybris/createInitialChoice';
import { deliveryEstimateText } from '../hybris/deliveryEstimateText';
import type { DeliveryStep } from './useDeliveryStep';
import type { PlaceScreens } from './usePlaceScreens';

interface Props {
  details: ShippingDetails;
  step: DeliveryStep;
  form: Ref<AddressFormHandle>;
  contact?: ContactValues;
  formAddress?: Address;
  places: PlaceScreens;
}

/** Choice of the address and the speed. Shoppers without an address enter one here. */
export function HomeSection({ details, step, form, contact, formAddress, places }: Props) {
  const { t } = useTranslation();
  const { addresses, choice, sameDayCost } = step;
  const { isLeftAtDoor = false } = choice;
  const hasMap = useSelector(ExperimentSelector.isMapInCheckout) && ConfigHelper.userMapSelectionEnabled();
  // Goods that come by e-mail can't be left at a door.
  const isLeftAtDoorOffered =
    ConfigHelper.isLeaveAtDoorStepEnabled() &&
    details.isContactlessDeliveryApplicable &&
    !flattenEntries(details.cart.entries).every(isVirtual);
  return (
    <>
      {addresses.length > 0 ? (
        <Card title={t('checkOut:deliveryAddress')} testID="homeAddresses">
          <DeliveryAddresses
            addresses={addresses}
            chosenId={choice.address?.id}
            onChoose={step.requestAddressChange}
            onAddPress={places.openNewAddress}
            onEditPress={places.openAddressEditor}
            onPinPress={hasMap ? places.openAddressMap : undefined}
          />
          {ConfigHelper.showUpdateAddressFeature() && choice.address && (
            <AddressUpdateCard address={choice.address} onAnswered={step.applyAddressUpdate} />
          )}
        </Card>
      ) : (
        <Card title={t('checkOut:addShippingAddress')} testID="newAddress">
          <AddressForm
            ref={form}
            isInStep
            existingAddress={formAddress}
            contact={contact}
            isMapEnabled={hasMap}
            isForLargeItems={details.hasLargeItems}
            opensMap={
              choice.mode === 'home' && (details.hasLargeItems || listOfferedModes(details).length === 1)
            }
            onAreaChange={step.chooseArea}
          />
        </Card>
      )}
      {sameDayCost && (
        <Card title={t('checkOut:chooseSpeed')} testID="speeds">
          <SpeedChoice
            estimate={deliveryEstimateText(details)}
            sameDayCost={sameDayCost}
            isSameDay={choice.isSameDay ?? false}
            onChange={step.chooseSpeed}
          />
        </Card>
      )}
      {isLeftAtDoorOffered && (
        <Card>
          <LeaveAtDoorStepView isToggled={isLeftAtDoor} onPress={() => step.chooseDoor(!isLeftAtDoor)} />
        </Card>
      )}
    </>
  );
}
