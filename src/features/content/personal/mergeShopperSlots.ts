import { copyWith } from '@/models/model';
import type { CMSPage, CMSSlot } from '../models/CMSPage';

/** A page with a shopper's own slots in place of those of the same name, or behind them. */
export function mergeShopperSlots(
  page: CMSPage | undefined,
  slots: readonly CMSSlot[] = [],
): CMSPage | undefined {
  if (!page || slots.length === 0) return page;
  const shopperSlots = new Map(slots.map((slot) => [slot.slotId, slot]));
  const shared = page.slots.map((slot) => shopperSlots.get(slot.slotId) ?? slot);
  return copyWith(page, { slots: [...new Set([...shared, ...shopperSlots.values()])] });
}
