/*
 * Checks that the favourites move to a tab if the engine shows the tab slot and the layout is
 * asked for, and not otherwise.
 */
import { renderHook } from '@testing-library/react';
import { act } from 'react';
import { expect, test } from 'vitest';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { useBasketFavouritesLayout } from './useBasketFavouritesLayout';

test.each([
  ['WishlistInCartTab', true, true],
  ['WishlistInCartTab', false, false],
  ['WishlistInCartList', true, false],
])('engine shows %s, asked: %s, on a tab: %s', async (slot, isNeeded, isTabbed) => {
  // Switched on before the hook renders, because the hook asks the engine as it loads.
  sandbox.shared.settingsOf('monetate').switches[slot] = 'visible';
  startStore();
  const { result } = renderHook(() => useBasketFavouritesLayout(isNeeded));
  await act(() => allQuiet());
  expect(result.current).toEqual({ isTabbed });
});
