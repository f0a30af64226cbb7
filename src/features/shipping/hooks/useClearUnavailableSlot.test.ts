import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { readModel } from '@/models/model';
import type { ChosenSlot } from '../models/deliveryChoice';
import { createChoiceSync } from '../step/createChoiceSync';
import { useClearUnavailableSlot } from './useClearUnavailableSlot';

const dayWith = (...startTimes: string[]) =>
  readModel(DeliveryDay, {
    date: '2026-12-30',
    slots: startTimes.map((startTime) => ({ id: startTime, startTime, endTime: '21:00' })),
  });
const late: ChosenSlot = { date: '2026-12-30', id: '17:00', startTime: '17:00', endTime: '21:00' };

test.each<[string, ChosenSlot, DeliveryDay[] | undefined, (ChosenSlot | undefined)[], boolean?]>([
  ['stays while the days are loading', late, undefined, []],
  ['stays while it is free', late, [dayWith('09:00', '17:00')], []],
  ['is taken back once it is booked, but not its day', late, [dayWith('09:00')], [{ date: late.date }]],
  ['is taken back with its day', late, [], [undefined]],
  ['may be missing until the shopper chooses it', { date: '2026-12-30' }, [dayWith('09:00')], []],
  ['is taken back once the goods need none', late, [dayWith('17:00')], [undefined], false],
  ['is taken back with its day once the goods need none', { date: late.date }, undefined, [undefined], false],
])('the chosen time %s', (_, home, days, replacements, needsSlot = true) => {
  const choiceSync = createChoiceSync({ mode: 'home', slots: { home } }, vi.fn(), vi.fn());
  const choose = vi.spyOn(choiceSync, 'choose').mockResolvedValue(true);
  renderHook(() => useClearUnavailableSlot(choiceSync, { days, needsSlot }));
  expect(choose.mock.calls).toEqual(replacements.map((slot) => [{ slots: { home: slot } }]));
});
