import { I18nService } from '@/i18n/I18nService';

const LOW = 10;

/** Remaining stock in words. Empty until it is known, so that the page doesn't move. */
export function stockNote(count: number | undefined): { note: string; isNoteUrgent?: boolean } {
  if (count === undefined) return { note: '' };
  const isNoteUrgent = count < LOW;
  if (count < 1) return { note: I18nService.t('discovery:soldOut'), isNoteUrgent };
  if (count > LOW) return { note: I18nService.t('discovery:inStockOnline'), isNoteUrgent };
  return { note: I18nService.t('discovery:orderNowLowStock', { stock: count }), isNoteUrgent };
}
