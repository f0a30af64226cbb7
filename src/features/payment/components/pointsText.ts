import { I18nService } from '@/i18n/I18nService';
import { roundAmount } from '@/utils/money';
import { pointsValues } from '@/utils/pointsValues';
import { priceText } from '@/utils/priceText';
import type { Points } from '../checkout/Checkout';

/** Says how much a number of points takes off. The last one may be worth more than what is left to pay. */
export const pointsText = ({ pointValue, payable }: Points, count: number): string =>
  I18nService.t('checkOut:usePointsText', {
    ...pointsValues(count),
    amount: priceText(Math.min(roundAmount(count * pointValue), payable)),
  });
