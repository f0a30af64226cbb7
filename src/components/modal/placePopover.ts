import type { LayoutRectangle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

interface Places {
  anchor: LayoutRectangle;
  size: { width: number; height: number };
  window: { width: number; height: number };
  /** Edges of the screen that the phone covers. */
  insets: EdgeInsets;
  placement: 'top' | 'bottom' | 'auto';
}

export const ARROW = 8;
const MARGIN = 8;

const within = (value: number, least: number, most: number): number => Math.max(least, Math.min(value, most));

/**
 * Places the bubble beside its anchor and inside the screen. The arrow points at the anchor as far as the corners
 * allow.
 */
export function placePopover({ anchor, size, window, insets, placement }: Places) {
  const top = MARGIN + insets.top;
  const bottom = MARGIN + insets.bottom;
  const middle = anchor.x + anchor.width / 2;
  const roomBelow = window.height - bottom - (anchor.y + anchor.height);
  const isAbove = placement === 'top' || (placement === 'auto' && roomBelow < size.height + ARROW);
  const x = within(middle - size.width / 2, MARGIN, Math.max(MARGIN, window.width - MARGIN - size.width));
  const y = isAbove ? anchor.y - ARROW - size.height : anchor.y + anchor.height + ARROW;
  return {
    isAbove,
    x,
    y: within(y, top, Math.max(top, window.height - bottom - size.height)),
    arrowX: within(middle - x, ARROW * 2, size.width - ARROW * 2),
  };
}
