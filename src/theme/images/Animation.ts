export type AnimationName = 'confetti' | 'pulse';

/** Source for the animation player: the document itself, or its address. */
export type Animation =
  { uri: string } | { v: string; fr: number; ip: number; op: number; w: number; h: number };
