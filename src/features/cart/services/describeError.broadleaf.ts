import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { describeRefusal } from '../broadleaf/describeRefusal';
import { isMissingCart } from '../currentCart';

export const describeError = (error: unknown, fallbackText: TextKey): string =>
  isMissingCart(error) ? I18nService.t('checkOut:basketGone') : describeRefusal(error, fallbackText);
