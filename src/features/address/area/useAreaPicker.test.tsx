import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import type { Area } from '../models/Area';
import { useAreaPicker } from './useAreaPicker';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={phone.store}>{children}</Provider>
);

const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

test('the chosen area belongs to the shown region, however fast the taps and whatever fails', async () => {
  await phone.begin();
  const choices: unknown[][] = [];
  const onCallback = ({ code, regionCode }: Area): unknown =>
    choices.push([delivery.regionOf(code), regionCode, result.current.region?.code]);
  const { result } = renderHook(() => useAreaPicker({ onCallback }, () => {}), { wrapper });
  await waitFor(() => expect(result.current.places.length).toBeGreaterThan(2));
  let state = 7;
  const roll = (sides: number) => {
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
  while (choices.length < 12) {
    const { places, choose, isSecondStep, backToRegions } = result.current;
    const failure = (['none', 'error'] as const)[Number(roll(4) === 0)];
    if (roll(3) === 0) sandbox.shared.faults.push({ path: 'rea', times: 1, delay: roll(30), failure });
    act(() => {
      if (isSecondStep && roll(3) === 0) backToRegions();
      else choose(places[roll(places.length)]);
    });
    if (roll(2) === 0) await pause(roll(40));
  }
  for (const [region, ...otherRegions] of choices) expect(otherRegions).toEqual([region, region]);
});
