import { type KeyboardEvent, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { afterFrame } from './browser/afterFrame';
import type { ChoiceGroupProps } from './ChoiceGroupProps';
import { LayoutDirection } from './LayoutDirection';

const CHOICES = '[role=radio], [role=tab]';
const IN_FORCE = '[aria-checked=true], [aria-selected=true]';

function stepOf(key: string): number {
  const [forward, back] = LayoutDirection.isRTL ? ['ArrowLeft', 'ArrowRight'] : ['ArrowRight', 'ArrowLeft'];
  if (key === 'ArrowDown' || key === forward) return 1;
  return key === 'ArrowUp' || key === back ? -1 : 0;
}

const choicesIn = (group: Element | null): HTMLElement[] =>
  [...(group?.querySelectorAll<HTMLElement>(CHOICES) ?? [])].filter(
    (choice) => !choice.matches('[aria-disabled=true]') && choice.getClientRects().length > 0,
  );

/** The Tab key stops once in the group: at the focused choice, else at the selected one, else at the first. */
function leaveOneStop(choices: readonly HTMLElement[]): void {
  const stop =
    choices.find((choice) => choice === document.activeElement) ??
    choices.find((choice) => choice.matches(IN_FORCE)) ??
    choices[0];
  for (const choice of choices) choice.tabIndex = choice === stop ? 0 : -1;
}

/** Choices, one of which is selected. The arrow keys lead from one to the next. */
export function ChoiceGroup({ isChosenByArrows = false, ...view }: ChoiceGroupProps) {
  const group = useRef<View>(null);
  const choices = () => choicesIn(group.current as unknown as Element | null);
  useEffect(() => afterFrame(() => leaveOneStop(choices())));

  const onKeyDown = (event: KeyboardEvent) => {
    const step = stepOf(event.key);
    const all = choices();
    const at = all.indexOf(document.activeElement as HTMLElement);
    if (!step || at < 0) return;
    event.preventDefault();
    const next = all[(at + step + all.length) % all.length];
    next.tabIndex = 0;
    next.focus();
    leaveOneStop(all);
    if (isChosenByArrows) next.click();
  };
  return <View ref={group} {...({ onKeyDown } as ViewProps)} {...view} />;
}
