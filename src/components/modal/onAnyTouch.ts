/** For a view: hears every touch and turn of a mouse wheel inside it, which still reach what is below. */
export const onAnyTouch = (hear?: () => void) => ({
  onStartShouldSetResponderCapture(): boolean {
    hear?.();
    return false;
  },
  onWheel: hear,
});
