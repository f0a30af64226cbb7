import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { suggestPlaces } from '@/api/placeSearch';
import { I18nService } from '@/i18n/I18nService';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { usePlaceSearch } from './usePlaceSearch';

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

test.each(['none', 'error'] as const)(
  'of two tapped places the last one counts, even if the first answers later (%s)',
  async (failure) => {
    const [[wrong], [right]] = [await suggestPlaces('Deira'), await suggestPlaces('Dubai Marina')];
    const onPick = vi.fn();
    const { result } = renderHook(() => usePlaceSearch(onPick));
    sandbox.shared.faults.push({ path: 'details', times: 1, delay: 80, failure });
    act(() => void result.current.pick(wrong.place_id));
    expect(result.current.pendingId).toBe(wrong.place_id);
    act(() => void result.current.pick(right.place_id));
    expect(result.current.pendingId).toBe(right.place_id);
    await waitFor(() => expect(onPick).toHaveBeenCalled());
    await allQuiet();
    expect(onPick.mock.calls).toEqual([[expect.objectContaining({ place_id: right.place_id })]]);
    expect(result.current).toMatchObject({ state: 'idle', pendingId: undefined });
  },
);
