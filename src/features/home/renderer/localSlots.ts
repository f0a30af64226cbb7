import { ComponentType } from '../models/ComponentType';
import { isStaticWebContent, StaticWebSlot } from '../widgets/StaticWebContentView';
import { UspMessages } from '../widgets/UspMessages';
import { rootLocalSlots } from './rootWidgets';
import type { LocalSlot } from './Widget';

/** The first one whose test fits a slot's name draws it. */
export const localSlots: LocalSlot[] = [
  { test: isStaticWebContent, Draw: StaticWebSlot },
  { test: (name) => name === ComponentType.HomePageUSPMessage, Draw: UspMessages },
  ...rootLocalSlots,
];

export const localSlotFor = (name: string): LocalSlot | undefined =>
  localSlots.find(({ test }) => test(name));

export const isLocalSlot = (name: string): boolean => localSlotFor(name) !== undefined;
