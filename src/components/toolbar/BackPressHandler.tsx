import { type ReactNode, useEffect } from 'react';
import { BackButton } from '@/platform/BackButton';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { useLatest } from '../base/useLatest';

/** Part of a navigation object that this needs. */
interface Focusable {
  isFocused?: () => boolean;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
}

interface Props {
  /** Handles the press; left out, it goes to the next listener. */
  onBack?: () => void;
  navigation?: Focusable;
  children?: ReactNode;
}

/** Answers Android's back button for the screen around it, while that screen has the focus. */
export function BackPressHandler({ onBack, navigation, children }: Props): ReactNode {
  const latest = useLatest(onBack);

  useEffect(() => {
    if (!PlatformUtils.isAndroid()) return;
    let release: (() => void) | undefined;
    const stop = () => {
      release?.();
      release = undefined;
    };
    const listen = () => {
      release ??= BackButton.subscribe(() => {
        latest.current?.();
        return Boolean(latest.current);
      });
    };

    if (navigation?.isFocused?.() !== false) listen();
    const endings = [navigation?.addListener('focus', listen), navigation?.addListener('blur', stop), stop];
    return () => {
      for (const end of endings) end?.();
    };
  }, [navigation, latest]);

  return children;
}
