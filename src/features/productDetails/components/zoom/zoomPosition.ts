/** Size and position of a picture in its frame, measured from the middle. */
export interface ZoomPosition {
  scale: number;
  x: number;
  y: number;
}

/** A point, measured from the middle of the frame. */
export interface Point {
  x: number;
  y: number;
}

export interface Frame {
  width: number;
  height: number;
}

export const WHOLE: ZoomPosition = { scale: 1, x: 0, y: 0 };
/** Zoom after a double tap. */
export const NEAR = 2.5;
const MAX_SCALE = 5;

const clamp = (value: number, most: number): number => Math.max(-most, Math.min(most, value));

/** The picture never leaves a part of its frame empty. */
const keepInFrame = ({ scale, x, y }: ZoomPosition, { width, height }: Frame): ZoomPosition => ({
  scale,
  x: clamp(x, (width * (scale - 1)) / 2),
  y: clamp(y, (height * (scale - 1)) / 2),
});

/** Larger or smaller around a point of the picture, which stays under the finger. */
export function zoomTo(
  { scale, x, y }: ZoomPosition,
  targetScale: number,
  centre: Point,
  frame: Frame,
): ZoomPosition {
  const newScale = Math.max(1, Math.min(MAX_SCALE, targetScale));
  const by = newScale / scale;
  return keepInFrame(
    { scale: newScale, x: centre.x - (centre.x - x) * by, y: centre.y - (centre.y - y) * by },
    frame,
  );
}

export const moveBy = ({ scale, x, y }: ZoomPosition, by: Point, frame: Frame): ZoomPosition =>
  keepInFrame({ scale, x: x + by.x, y: y + by.y }, frame);
