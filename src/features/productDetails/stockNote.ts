import { I18nService } from '@/i18n/I18nService';

const LOW = 10;

/** How much is left, in words. Empty until it is known, so that nothing moves when it is. */
export function stockNote(count: number | undefined): { note: string; isNoteUrgent?: boolean } {
  if (count === undefined) return { note: '' };
  const isNoteUrgent = count < LOW;
  if (count < 1) return { note: I18nService.t('discovery:soldOut'), isNoteUrgent };
  if (count > LOW) return { note: I18nService.t('discovery:inStockOnline'), isNoteUrgent };
  return { note: I18nService.t('discovery:orderNowLowStock', { stock: count }), isNoteUrgent };
}
