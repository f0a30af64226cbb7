import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isMissingCart } from '../broadleaf/currentCart';
import { getAddtoBasketError } from '../broadleaf/getAddtoBasketError';

export const reasonOf = (error: unknown, unknownReason: TextKey): string =>
  isMissingCart(error) ? I18nService.t('checkOut:basketGone') : getAddtoBasketError(error, unknownReason);
