import { act, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { Folding } from './Folding';

/** Replaces the browser's animations: each one ends when the test says so. */
function browserMoves() {
  const moves: { to: string; end: () => void; isGone: boolean }[] = [];
  vi.spyOn(Element.prototype, 'animate').mockImplementation((frames) => {
    let end = () => {};
    const finished = new Promise<void>((resolve) => {
      end = resolve;
    });
    const [name, way] = Object.entries(frames as Record<string, string[]>)[0];
    const move = { to: `${name} ${way[1]}`, end, isGone: false };
    moves.push(move);
    return {
      finished,
      cancel: () => {
        move.isGone = true;
      },
      reverse: () => {
        move.to = `${name} ${way[0]}`;
      },
    } as unknown as Animation;
  });
  return moves;
}

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const page = (isOpen: boolean) => (
  <>
    <Folding isOpen={isOpen}>
      <button type="button" aria-label="Deliver to" />
    </Folding>
    <div />
  </>
);
const isThere = () => screen.queryByRole('button') !== null;

test('a strip goes after its closing animation, and can be opened again halfway', async () => {
  vi.stubGlobal('matchMedia', () => ({ matches: false }));
  const moves = browserMoves();
  const { rerender } = render(page(true));
  rerender(page(false));
  expect(moves.map(({ to }) => to)).toEqual(['opacity 0', 'transform none']);
  expect(isThere()).toBe(true);

  rerender(page(true));
  expect(moves.map(({ to }) => to)).toEqual(['opacity 1', 'transform translateY(0px)']);
  await act(async () => moves.forEach(({ end }) => void end()));
  expect(isThere()).toBe(true);
  expect(moves.every(({ isGone }) => isGone)).toBe(true);

  rerender(page(false));
  await act(async () => moves.forEach(({ end }) => void end()));
  expect(isThere()).toBe(false);
});

test('a shopper who prefers reduced motion sees no animation', () => {
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  const moves = browserMoves();
  const { rerender } = render(page(true));
  rerender(page(false));
  expect(isThere()).toBe(false);
  expect(moves).toEqual([]);
});
