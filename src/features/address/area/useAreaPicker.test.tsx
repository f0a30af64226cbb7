import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { useAreaPicker } from './useAreaPicker';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={phone.store}>{children}</Provider>
);

const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

test('the chosen area belongs to its region, however fast the taps and whatever fails', async () => {
  await phone.begin();
  const onCallback = vi.fn();
  const { result } = renderHook(() => useAreaPicker({ onCallback }, () => {}), { wrapper });
  await pause(50);
  expect(result.current.places.length).toBeGreaterThan(2);
  let state = 7;
  const roll = (sides: number) => {
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
  for (let tap = 0; tap < 60; tap += 1) {
    const { places, choose, isSecondStep, backToRegions } = result.current;
    const failure = (['none', 'error'] as const)[Number(roll(4) === 0)];
    if (roll(3) === 0) sandbox.shared.faults.push({ path: 'rea', times: 1, delay: roll(30), failure });
    act(() => {
      if (isSecondStep && roll(3) === 0) backToRegions();
      else choose(places[roll(places.length)]);
    });
    if (roll(2) === 0) await pause(roll(40));
  }
  expect(onCallback.mock.calls.length).toBeGreaterThan(5);
  for (const [{ code, regionCode }] of onCallback.mock.calls) {
    expect(delivery.regionOf(code)).toBe(regionCode);
  }
});
