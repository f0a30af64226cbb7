import { expect, test } from 'vitest';
import { finishAuthJourney, handOn } from './finishAuthJourney';

test('a visit through several screens ends once, and its opener goes on when they have closed', () => {
  const calls: string[] = [];
  const signIn = handOn({ onOutcome: (outcome) => calls.push(outcome) });
  const signUp = handOn(signIn);
  const verification = handOn(signUp);
  finishAuthJourney(verification, 'signed in', () => {
    calls.push('leave');
    // A screen that closes ends the visit, too.
    finishAuthJourney(signUp, 'closed');
  });
  finishAuthJourney(signIn, 'signed in');
  expect(calls).toEqual(['leave', 'signed in']);
});
