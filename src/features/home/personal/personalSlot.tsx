import { type ComponentType, type JSX, lazy, Suspense } from 'react';

type Slots = typeof import('./PersonalSlots');

/** A slot whose code loads with its content. It takes no space until then. */
export function personalSlot<Props extends object>(
  pick: (slots: Slots) => ComponentType<Props>,
): ComponentType<Props> {
  const Slot = lazy(async () => ({ default: pick(await import('./PersonalSlots')) }));
  return (props) => (
    <Suspense>
      <Slot {...(props as Props & JSX.IntrinsicAttributes)} />
    </Suspense>
  );
}
