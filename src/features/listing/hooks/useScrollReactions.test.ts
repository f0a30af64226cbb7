import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useScrollReactions } from './useScrollReactions';

test.each([
  [[210], true],
  [[210, 390, 280], false],
  [[210, 390, 300], true],
  [[150, 50, 220], false],
  [[210, 0], false],
])(
  'the distance that hides or shows the header begins where the scrolling turned: %j',
  (places, isHidden) => {
    const { result } = renderHook(() => useScrollReactions(20));
    for (const y of places)
      act(() => result.current.onScroll({ nativeEvent: { contentOffset: { y } } } as never));
    expect(result.current.isHeaderHidden).toBe(isHidden);
  },
);
