import { renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useProceedOnceLoaded } from './useProceedOnceLoaded';

afterEach(() => vi.unstubAllGlobals());

test('a run that needs another one gets it, even if React renders at once, as during a press', async () => {
  const continueToPayment = vi.fn(async () => continueToPayment.mock.calls.length < 2);
  const { result } = renderHook(() => useProceedOnceLoaded(continueToPayment, false));
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  vi.stubGlobal('event', new MouseEvent('click'));
  await result.current.proceed();
  await waitFor(() => expect(result.current.isBusy).toBe(false));
  expect(continueToPayment).toHaveBeenCalledTimes(2);
});
