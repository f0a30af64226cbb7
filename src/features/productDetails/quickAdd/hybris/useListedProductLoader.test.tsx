import { act, renderHook } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { useListedProductLoader } from './useListedProductLoader';

test('the pressed colour is loaded, also when another one has no name', async () => {
  startStore();
  const [pressed, unnamed] = special.completeTheLook.colours;
  const { name } = unnamed;
  unnamed.name = { en: '', ar: '' };
  onTestFinished(() => void Object.assign(unnamed, { name }));
  const take = vi.fn();
  const { result } = renderHook(() => useListedProductLoader(() => {}));
  await act(() => result.current.load(pressed.id, take));
  expect(take).toHaveBeenCalledWith(expect.objectContaining({ id: pressed.id }));
});
