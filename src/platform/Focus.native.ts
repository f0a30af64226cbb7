import { useEffect, useState } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Phones know a focus of screen readers only; keyboards belong to text fields. */
export const Focus = {
  moveTo(view: View | null): void {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  /** Phones read a dialog from its beginning. */
  nameDialog(_content: View | null): void {},
  /** A phone keeps the place on each of its screens. */
  settle(): void {},
};

/** True while a screen reader is in use. */
export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setOn, () => {});
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => changes.remove();
  }, []);
  return isOn;
}
