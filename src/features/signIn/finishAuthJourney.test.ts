import { expect, test } from 'vitest';
import { finishAuthJourney, nextScreenParams } from './finishAuthJourney';

test('a sign-in over several screens ends once, and its opener is told when they have closed', () => {
  const calls: string[] = [];
  const signIn = nextScreenParams({ onOutcome: (outcome) => calls.push(outcome) });
  const signUp = nextScreenParams(signIn);
  const verification = nextScreenParams(signUp);
  finishAuthJourney(verification, 'signed in', () => {
    calls.push('leave');
    // A screen that closes ends the sign-in, too.
    finishAuthJourney(signUp, 'closed');
  });
  finishAuthJourney(signIn, 'signed in');
  expect(calls).toEqual(['leave', 'signed in']);
});
