import type { View } from 'react-native';

const REACHABLE = 'input, textarea, [tabindex="0"]';

/** Puts the focus on a control, or on the first one inside. */
export function moveFocus(view: View | null): void {
  const node = view as unknown as HTMLElement | null;
  const target = node?.matches(REACHABLE) ? node : node?.querySelector<HTMLElement>(REACHABLE);
  target?.focus();
}
