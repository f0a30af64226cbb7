import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardHeight } from '@/platform/AboveKeyboard';
import { useInsets } from '../base/useInsets';
import { shownToasts, toastHosts } from './Toast';
import { ToastCard } from './ToastCard';

const POSITIONS = ['top', 'center', 'bottom'] as const;

/** Distance from the bottom, or the keyboard, that keeps the tabs or a screen's own button free. */
const FOOT = 136;

/** Draws the toasts over its parent. One host covers all screens, and each modal has its own. */
export function ToastHost({ usual = 'bottom' }: { usual?: (typeof POSITIONS)[number] }) {
  const [host] = useState(() => Symbol('host'));
  const toasts = useSyncExternalStore(shownToasts.subscribe, shownToasts.get);
  const { top, bottom } = useInsets();
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => toastHosts.add(host), [host]);
  if (toasts.length === 0 || !toastHosts.isTop(host)) return null;

  return (
    <View style={[StyleSheet.absoluteFill, styles.host]}>
      {POSITIONS.map((position) => (
        <View
          key={position}
          style={[
            styles.place,
            styles[position],
            { paddingTop: top + 12, paddingBottom: bottom + keyboardHeight + FOOT },
          ]}
        >
          {toasts
            .filter((toast) => (toast.position ?? usual) === position)
            .map((toast) => (
              <ToastCard key={toast.id} {...toast} position={position} />
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { zIndex: 1000, pointerEvents: 'box-none' },
  place: {
    position: 'absolute',
    start: 0,
    end: 0,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  top: { top: 0 },
  center: { top: 0, bottom: 0, justifyContent: 'center' },
  bottom: { bottom: 0 },
});
