import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { useOtherListed } from './useOtherListed';

test('a pressed colour is the one that comes, also beside one without a name', async () => {
  const white = { id: '111', color: 'White', siblings: [{ code: '222', color: '' }] };
  const unnamed = { id: '222', color: '', siblings: [] };
  vi.spyOn(AlgoliaService, 'getModularResults').mockImplementation(
    async (about) => ({ products: [JSON.stringify(about).includes('222') ? unnamed : white] }) as never,
  );
  const take = vi.fn();
  const { result } = renderHook(() => useOtherListed(() => {}));
  await act(() => result.current.load('111', take));
  expect(take).toHaveBeenCalledWith(white);
});
