/*
 * Finds what the app draws by itself for a slot name, by trying an ordered list of tests. The
 * shared entries stand before those of `rootWidgets`, so they win where both accept a name.
 * `pageRows` relies on the same lookup to keep rows without content, which `PageRowView` then
 * draws.
 */
import { ComponentType } from '../models/ComponentType';
import { lazySlot } from '../personal/lazySlot';
import { isStaticWebContent, StaticWebSlot } from '../widgets/StaticWebSlot';
import { UspMessages } from '../widgets/UspMessages';
import { rootLocalSlots } from './rootWidgets';
import { type LocalSlot, type LocalSlotProps, nameIncludes } from './Widget';

/** The first entry whose test accepts a slot's name draws it. */
const localSlots: LocalSlot[] = [
  { test: isStaticWebContent, Draw: StaticWebSlot },
  { test: (name) => name === ComponentType.HomePageUSPMessage, Draw: UspMessages },
  { test: nameIncludes(ComponentType.MonetatePromoStrip), Draw: lazySlot(({ Offers }) => Offers) },
  {
    test: nameIncludes(ComponentType.BuyItAgainRail),
    Draw: lazySlot<LocalSlotProps>(({ BuyAgain }) => BuyAgain),
  },
  ...rootLocalSlots,
];

export const localSlotFor = (name: string): LocalSlot | undefined =>
  localSlots.find(({ test }) => test(name));

export const isLocalSlot = (name: string): boolean => localSlotFor(name) !== undefined;
