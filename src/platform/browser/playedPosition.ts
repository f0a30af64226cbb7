import type { Position } from '../PositionTypes';

export interface PlayedPosition {
  answer: 'as the browser' | 'refused' | 'blocked' | 'switched off' | 'not found';
  place?: Position;
}

/** The position that the sandbox's panel sets, or the shopper's refusal, which could not be simulated otherwise. */
export async function playedPosition(): Promise<PlayedPosition> {
  try {
    const answer = await fetch('/svc/phone/position');
    if (answer.ok) return (await answer.json()) as PlayedPosition;
  } catch {
    // No sandbox answers: the browser's own position counts.
  }
  return { answer: 'as the browser' };
}
