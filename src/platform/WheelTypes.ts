/** Gets the turned distance in points and the pointer's place in the window. */
export type WheelTurned = (by: number, at: { x: number; y: number }) => void;
