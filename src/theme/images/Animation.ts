export type AnimationName = 'confetti' | 'pulse';

/** What the animation player takes as its source: the document itself, or where it lies. */
export type Animation =
  { uri: string } | { v: string; fr: number; ip: number; op: number; w: number; h: number };
