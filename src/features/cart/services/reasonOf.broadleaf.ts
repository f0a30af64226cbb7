import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { refusalText } from '../broadleaf/refusalText';
import { isMissingCart } from '../currentCart';

export const reasonOf = (error: unknown, unknownReason: TextKey): string =>
  isMissingCart(error) ? I18nService.t('checkOut:basketGone') : refusalText(error, unknownReason);
