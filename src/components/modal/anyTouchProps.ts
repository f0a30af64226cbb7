/** Props for a view that reports every touch and mouse wheel event inside it, without stopping them. */
export const anyTouchProps = (onTouch?: () => void) => ({
  onStartShouldSetResponderCapture(): boolean {
    onTouch?.();
    return false;
  },
  onWheel: onTouch,
});
