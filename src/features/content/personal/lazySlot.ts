import type { ComponentType } from 'react';
import { lazyPart } from '@/components/base/lazyPart';

type Slots = typeof import('./PersonalSlots');

/** A slot whose code loads with its content. It takes no space until then. */
export const lazySlot = <Props extends object>(
  pick: (slots: Slots) => ComponentType<Props>,
): ComponentType<Props> => lazyPart(async () => pick(await import('./PersonalSlots')));
