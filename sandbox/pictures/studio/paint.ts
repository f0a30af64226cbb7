/** Tools for drawing a shape, and the result. */
import { path } from './brush';
import { contrast, shade } from './colour';
import { type PatternName, patternFill } from './patterns';
import type { Pull } from './relief';
import type { Sheet } from './Sheet';
import type { Relief } from './stencil';

export type Side = 'front' | 'back';

export interface Drawing {
  art: string;
  /** Bounds of the art: left, top, width, height. */
  box: [x: number, y: number, width: number, height: number];
  /** True for things that stand on the ground (furniture, bottles), false for those that hang or lie flat (clothes). */
  stands?: boolean;
  /** The spot worth a close look: centre and width. */
  focus?: [x: number, y: number, width: number];
}

export type Shape = (paint: Paint) => Drawing;

/** A thing on the ground, or one that hangs or lies. The middle is usually the best detail. */
export const thing =
  (draw: (paint: Paint) => string, box: Drawing['box'], stands = true, focus?: Drawing['focus']): Shape =>
  (paint) => ({
    art: draw(paint),
    box,
    stands,
    focus: focus ?? [box[0] + box[2] * 0.46, box[1] + box[3] * 0.44, Math.min(box[2], box[3]) * 0.62],
  });

export class Paint {
  readonly accent: string;
  /** Soft pieces and tensions, for the relief that lights the finished drawing. */
  readonly pieces: Relief[];
  readonly pulls: Pull[];

  constructor(
    readonly sheet: Sheet,
    readonly base: string,
    readonly pattern: PatternName = 'plain',
    readonly side: Side = 'front',
    parent?: Paint,
  ) {
    this.accent = contrast(base);
    this.pieces = parent?.pieces ?? [];
    this.pulls = parent?.pulls ?? [];
  }

  /** The base colour, lit or shaded. */
  tone = (amount: number) => (amount === 0 ? this.base : shade(this.base, amount));

  /** Paint of another colour for a part of the thing: metal legs, wooden knobs, rubber soles. */
  in = (colour: string, pattern: PatternName = 'plain') =>
    new Paint(this.sheet, colour, pattern, this.side, this);

  /** The print of the cloth over an outline; nothing for plain cloth. */
  print(outline: string, turn = 0, scale = 1): string {
    if (this.pattern === 'plain') return '';
    return path(outline, patternFill(this.sheet, this.pattern, this.base, turn, scale));
  }
}
