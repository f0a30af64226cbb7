/*
 * Tells the shopper how the order is split into shipments and lets them choose a time for large
 * items. The shipments are worked out from the cart's entries on each render, while the days, the
 * chosen slot and the loading state come from the step. A chosen time goes back through
 * step.chooseSlot, so the only state kept here is whether the explanation is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { MultipleShipmentInfoModalView } from '@/components/delivery/MultipleShipmentInfoModalView';
import { Text } from '@/components/text/Text';
import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { NonGdmsShippingInfoView, ShipmentView } from '@/features/orders/components/NonGdmsShippingInfoView';
import { shipmentsOf } from '@/features/orders/models/shipmentPlan';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { AppointmentView } from '../components/AppointmentView';
import { StepCard } from '../components/StepCard';
import { slotOf } from '../models/deliveryChoice';
import type { DeliveryStep } from './useDeliveryStep';

interface Props {
  details: ShippingDetails;
  step: DeliveryStep;
}

/** What comes together and when. Large items have a day and a time of their own. */
export function ShipmentSection({ details, step }: Props) {
  const { t } = useTranslation();
  // Has to stay above the early return below: React needs the same hooks in the same order on each
  // render, and the number of shipments can change between two of them.
  const [isExplained, setIsExplained] = useState(false);
  const shipments = shipmentsOf(details.cart.entries);
  // Stays undefined when nothing large is in the cart, and then the appointment is left out and
  // the title speaks of shipments in general.
  const large = shipments.find(({ kind }) => kind === 'largeItems');
  // A single shipment is worth a card only if it is large. One small shipment shows nothing, one
  // large shows the appointment without the hint, and two small ones show the hint without an
  // appointment.
  if (shipments.length < 2 && !large) return null;
  const { choice, slots } = step;
  return (
    <StepCard
      title={t(large ? 'checkOut:furnitureAndLargeItemsDelivery' : 'checkOut:yourShipments')}
      testID="shipments"
    >
      {shipments.length > 1 && (
        <View style={styles.hint}>
          <Text type="small" style={styles.words}>
            {t('common:multipleShipmentText')}
          </Text>
          <Button
            type="link"
            icon="Info-circle"
            iconSize={18}
            aria-label={t('common:moreInformation')}
            onPress={() => setIsExplained(true)}
            testIdButton="btnMultipleShipmentInfo"
          />
        </View>
      )}
      {large && (
        <ShipmentView shipment={large}>
          <AppointmentView
            days={slots.value?.days ?? []}
            slot={slotOf(choice)}
            isReschedule={slots.value?.isReschedule}
            isCourier={slots.value?.courierDelivery}
            isLoading={slots.isLoading}
            error={slots.error}
            onRetryPress={slots.retry}
            onValueSelect={step.chooseSlot}
          />
        </ShipmentView>
      )}
      <NonGdmsShippingInfoView shipments={shipments} />
      <MultipleShipmentInfoModalView
        shouldShowInfoModal={isExplained}
        onCloseModal={() => setIsExplained(false)}
      />
    </StepCard>
  );
}

/**
 * The text may shrink and wrap, so that a long translation doesn't push the info button out of the
 * row.
 */
const styles = createStyles(({ colors }) => ({
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1, color: colors.gray },
}));
