import type { LocalSlot, Widget } from './Widget';

/** Widgets that only this root has, or draws its own way. */
export const rootWidgets: Partial<Record<string, Widget>> = {};

export const rootLocalSlots: LocalSlot[] = [];
