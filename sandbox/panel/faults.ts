/*
 * Lets the panel line up faults for coming calls; a new one is checked completely before it joins
 * the world's list, so a wrong value adds nothing.
 */
import { failures } from '../world';
import type { List } from './List';

const wholeNumber = (text: string): number => {
  // An empty text counts as 0, which will do for a delay but not for times.
  const number = Number(text);
  if (!Number.isInteger(number) || number < 0)
    throw new Error(`${text} is no number of times or milliseconds`);
  return number;
};

/** Faults of the next calls whose path contains a text. To swap two answers, delay the first. */
export const faultList: List = {
  key: 'faults',
  title: 'Faults to come',
  // The id is the place counted from 1, so removing 1 turns the former 2 into 1.
  rows: ({ faults }) => faults.map((fault, place) => ({ id: String(place + 1), ...fault })),
  buttons: {
    remove: ({ faults }, id) => void faults.splice(Number(id) - 1, 1),
  },
  form: {
    fields: { path: '', times: '1', delay: '0', failure: 'error' },
    add({ faults }, { path, times, delay, failure }) {
      const knownFailure = failures.find((name) => name === failure);
      if (!knownFailure) throw new Error(`There is no failure "${failure}"`);
      if (!path) throw new Error('Which path?');
      const count = wholeNumber(times);
      if (count === 0) throw new Error('A fault comes once at least');
      faults.push({ path, times: count, delay: wholeNumber(delay), failure: knownFailure });
    },
  },
};
