import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { FieldsPage } from '@/platform/AboveKeyboard';
import { RatingForm } from '../ratings/RatingForm';
import { useDeliveryRating } from '../ratings/useDeliveryRating';

export interface DeliveryRatingParams {
  selectedRating: number;
  order?: string;
  parcel?: string;
}

/** Asks for the shopper's opinion about a delivery. */
export function DeliveryNPSScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { selectedRating, order = '', parcel } = useParams<'deliveryNPSScreen'>();
  const rating = useDeliveryRating({ order, parcel }, parcel && 'ORDER_DELIVERY', selectedRating);
  return (
    <ToolbarPage title={t(parcel ? 'myAccount:rateDelivery' : 'checkOut:rateOrder')}>
      <FieldsPage showsVerticalScrollIndicator={false}>
        <RatingForm rating={rating} onDone={goBack} />
      </FieldsPage>
    </ToolbarPage>
  );
}
