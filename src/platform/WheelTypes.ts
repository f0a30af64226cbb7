/** By how many points, and where in the window the pointer is. */
export type WheelTurned = (by: number, at: { x: number; y: number }) => void;
