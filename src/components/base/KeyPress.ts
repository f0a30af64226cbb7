/** A pressed key. React Native has no type for the event. */
export interface KeyPress {
  nativeEvent: { key: string };
  preventDefault(): void;
}
