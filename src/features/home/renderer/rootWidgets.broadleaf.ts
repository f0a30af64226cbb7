import { ComponentType } from '../models/ComponentType';
import { Paragraph } from '../widgets/Paragraph';
import type { LocalSlot, Widget } from './Widget';

/** Widgets that only this root has, or draws its own way. */
export const rootWidgets: Partial<Record<string, Widget>> = {
  [ComponentType.QRTParagraphComponent]: Paragraph,
};

export const rootLocalSlots: LocalSlot[] = [];
