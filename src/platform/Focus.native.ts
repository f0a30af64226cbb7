import { useEffect, useState } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** On phones only screen readers move a focus; keyboards belong to text fields. */
export const Focus = {
  moveTo(view: View | null): void {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  /** Phones read a dialog from its beginning. */
  nameDialog(_content: View | null): void {},
  /** A phone remembers the focus of each screen. */
  settle(): void {},
  /** Screen readers call a field disabled when one can't type in it, even if it leads to another page. */
  readsFixedFieldsAsDisabled: true,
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
