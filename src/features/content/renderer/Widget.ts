import type { ComponentType } from 'react';
import type { CMSComponent } from '../models/CMSComponent';
import type { CMSSlot } from '../models/CMSPage';

export interface WidgetProps {
  component: CMSComponent;
  slotId: string;
  /** The slot's place on the page. */
  verticalSlotIndex: number;
}

/** Draws one component of a page. Everything else it needs to know comes from `usePage`. */
export type Widget = ComponentType<WidgetProps>;

export interface LocalSlotProps {
  name: string;
  verticalSlotIndex: number;
  /** The editors' content, if any. */
  slot?: CMSSlot;
}

/** A slot that the app fills itself, known by its name. */
export interface LocalSlot {
  test: (name: string) => boolean;
  Draw: ComponentType<LocalSlotProps>;
}

/** Editors may add text around such a name. */
export const nameIncludes = (part: string) => (name: string) => name.includes(part);
