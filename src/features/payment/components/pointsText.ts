import { I18nService } from '@/i18n/I18nService';
import { roundAmount } from '@/utils/money';
import { pointsValues } from '@/utils/pointsValues';
import { priceText } from '@/utils/priceText';
import type { Points } from '../checkout/Checkout';

/** Says how much a number of points takes off. Only a part of the last one may be needed. */
export const pointsText = ({ pointValue, payable }: Points, count: number): string =>
  I18nService.t('checkOut:usePointsText', {
    ...pointsValues(Math.ceil(count)),
    amount: priceText(Math.min(roundAmount(count * pointValue), payable)),
  });
