/*
 * Supplies one root's additions to the shared widget table. That table spreads these entries last,
 * so a type listed in both is drawn by the widget given here: message collections become
 * `MarqueeMessages` instead of `MessageRows`.
 */
import { ComponentType } from '../models/ComponentType';
import { CategoryAccordionList } from '../widgets/CategoryAccordionList';
import { ExpandingBanners } from '../widgets/ExpandingBanners';
import { MarqueeMessages } from '../widgets/MarqueeMessages';
import { Paragraph } from '../widgets/Paragraph';
import type { LocalSlot, Widget } from './Widget';

/** Widgets that only this root has, or draws its own way. */
export const rootWidgets: Partial<Record<string, Widget>> = {
  [ComponentType.QRTParagraphComponent]: Paragraph,
  [ComponentType.QRTCMSMessageCollectionComponent]: MarqueeMessages,
  [ComponentType.QRTAccoridanListComponent]: CategoryAccordionList,
  [ComponentType.QRTDynamicWidget]: ExpandingBanners,
  [ComponentType.DepartmentHeroBannerSlot]: ExpandingBanners,
  [ComponentType.DepartmentWidgetSections]: ExpandingBanners,
  [ComponentType.DynamicWidgetSlots]: ExpandingBanners,
};

/**
 * Empty, but still needed: `localSlots` spreads it into its own list.
 */
export const rootLocalSlots: LocalSlot[] = [];
