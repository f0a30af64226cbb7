/** Props for a view that reports every touch and mouse wheel event inside it, without stopping them. */
export const onAnyTouch = (hear?: () => void) => ({
  onStartShouldSetResponderCapture(): boolean {
    hear?.();
    return false;
  },
  onWheel: hear,
});
