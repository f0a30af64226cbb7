import type { CMSPage, CMSSlot } from '../models/CMSPage';
import { isLocalSlot } from './localSlots';

/** The content at one place of a page. */
export interface PageRow {
  key: string;
  /** Name of the slot in the page's order. */
  name: string;
  /** The place on the page, which analytics reports. */
  index: number;
  /** A slot that the app fills itself may have none. */
  slot?: CMSSlot;
}

/** "Slot1" matches "zentoae-Slot1" and itself, never "Slot10". */
const matchSlot = (name: string, slotId: string): boolean =>
  name === slotId || name.endsWith(`-${slotId}`) || slotId.endsWith(`-${name}`);

/** "Tile18" stands between the products of a listing, after eighteen of them. 0 for other slots. */
export const placeInList = (name: string): number => Number(/^Tile(\d+)$/.exec(name)?.[1] ?? 0);

const isDrawn = ({ name, slot }: PageRow): boolean => isLocalSlot(name) || (slot?.components.length ?? 0) > 0;

/**
 * A page's slots in drawing order, or in the content's order without one. Names without content still count, so that
 * positions stay the same.
 */
export function pageRows(page: CMSPage | undefined, slotOrder: readonly string[]): PageRow[] {
  const slots = page?.slots ?? [];
  const namedSlots =
    slotOrder.length > 0
      ? slotOrder.map((name) => ({ name, slot: slots.find(({ slotId }) => matchSlot(name, slotId)) }))
      : slots.map((slot) => ({ name: slot.slotId, slot }));
  return namedSlots
    .map(({ name, slot }, index) => ({
      key: `${name}-${index}`,
      name,
      index: placeInList(name) || index,
      slot,
    }))
    .filter(isDrawn);
}

/** Tells whether the page has a row for something that the app fills itself. */
export const hasPlaceFor = (part: string, page: CMSPage | undefined, slotOrder: readonly string[]): boolean =>
  pageRows(page, slotOrder).some(({ name }) => name.includes(part));
