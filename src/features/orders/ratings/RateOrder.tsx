/*
 * Shows the scale of scores in a card and opens the rating page with the score that was pressed.
 * Only the order's code goes along and no parcel, so the rating concerns the order as a whole.
 */
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { Order } from '../models/Order';
import { ScoreScale } from './ScoreScale';

/** Asks how satisfied the shopper is, right after the order. */
export function RateOrder({ order }: { order: Order }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Card title={t('checkOut:npsHowSatisfied')} testID="rateOrder">
      <ScoreScale
        onPress={(selectedRating) =>
          navigation.push('deliveryNPSScreen', { selectedRating, order: order.code })
        }
      />
    </Card>
  );
}
