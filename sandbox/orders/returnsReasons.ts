import type { Text } from '../catalogue/types';
import { Refusal } from '../Refusal';

const OTHER = 'ResonNotListed';
const other: Text = { en: 'Something else', ar: 'سبب آخر' };

/** Reasons for cancelling and returning. */
export const REASONS: Record<'cancel' | 'return', Record<string, Text>> = {
  cancel: {
    CHANGED_MIND: { en: 'I changed my mind', ar: 'غيّرت رأيي' },
    ORDERED_BY_MISTAKE: { en: 'I ordered it by mistake', ar: 'طلبته عن طريق الخطأ' },
    FOUND_CHEAPER: { en: 'I found it for less', ar: 'وجدته بسعر أقل' },
    TAKES_TOO_LONG: { en: 'It takes too long', ar: 'التوصيل يستغرق وقتاً طويلاً' },
    [OTHER]: other,
  },
  return: {
    NOT_AS_EXPECTED: { en: 'It is not what I expected', ar: 'المنتج مختلف عمّا توقعته' },
    WRONG_SIZE: { en: 'It does not fit', ar: 'المقاس غير مناسب' },
    DAMAGED: { en: 'It is damaged', ar: 'المنتج تالف' },
    WRONG_ITEM: { en: 'I got something else', ar: 'وصلني منتج آخر' },
    [OTHER]: other,
  },
};

export function checkReason(kind: 'cancel' | 'return', reason = '', note = ''): void {
  if (!REASONS[kind][reason] || (reason === OTHER && !note.trim())) throw new Refusal('no reason');
}
