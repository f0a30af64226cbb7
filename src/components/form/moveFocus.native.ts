import { AccessibilityInfo, type View } from 'react-native';

/** Phones know a focus of screen readers only; keyboards belong to text fields. */
export function moveFocus(view: View | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
