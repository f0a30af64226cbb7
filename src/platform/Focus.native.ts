import { AccessibilityInfo, type View } from 'react-native';

/** Phones know a focus of screen readers only; keyboards belong to text fields. */
export const Focus = {
  moveTo(view: View | null): void {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  /** A phone keeps the place on each of its screens. */
  settle(): void {},
};
