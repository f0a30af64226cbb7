/*
 * Checks that a queue keeps its order and survives a failing step.
 */
import { expect, it } from 'vitest';
import { changeQueue } from './changeQueue';

it('runs one step at a time, in order, and goes on after a failed one', async () => {
  const enqueue = changeQueue();
  const steps: string[] = [];
  const step = (name: string, milliseconds: number, failure?: Error) => async () => {
    steps.push(`${name} starts`);
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    steps.push(`${name} ends`);
    if (failure) throw failure;
    return name;
  };

  // All three steps are handed in at once. Run side by side, "quick" would end before "slow",
  // which takes 20 milliseconds. With allSettled the rejection of "broken" does not end the wait
  // early.
  const outcomes = await Promise.allSettled([
    enqueue(step('slow', 20)),
    enqueue(step('broken', 5, new Error('no space left'))),
    enqueue(step('quick', 0)),
  ]);

  expect(steps).toEqual([
    'slow starts',
    'slow ends',
    'broken starts',
    'broken ends',
    'quick starts',
    'quick ends',
  ]);
  expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
});
