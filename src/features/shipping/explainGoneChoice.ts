import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';

/** Tells the shopper that the shop has withdrawn a choice, named as the checkout shows it. */
export const explainGoneChoice = (choice: string): void =>
  AlertHelper.error({ message: I18nService.t('checkOut:choiceNoLongerOffered', { choice }) });
