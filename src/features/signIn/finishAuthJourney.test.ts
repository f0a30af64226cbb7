import { expect, test } from 'vitest';
import { finishAuthJourney, nextScreenParams } from './finishAuthJourney';

test('a visit through several screens ends once, and its opener goes on when they have closed', () => {
  const calls: string[] = [];
  const signIn = nextScreenParams({ onOutcome: (outcome) => calls.push(outcome) });
  const signUp = nextScreenParams(signIn);
  const verification = nextScreenParams(signUp);
  finishAuthJourney(verification, 'signed in', () => {
    calls.push('leave');
    // A screen that closes ends the visit, too.
    finishAuthJourney(signUp, 'closed');
  });
  finishAuthJourney(signIn, 'signed in');
  expect(calls).toEqual(['leave', 'signed in']);
});
