/** For a view: hears every touch inside it, which still reaches what is below. */
export const onAnyTouch = (hear?: () => void) => ({
  onStartShouldSetResponderCapture(): boolean {
    hear?.();
    return false;
  },
});
