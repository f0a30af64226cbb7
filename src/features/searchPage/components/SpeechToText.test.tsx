import { act, cleanup, screen } from '@testing-library/react';
import { useState } from 'react';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { SpeechToText } from './SpeechToText';

vi.mock('@/platform/Speech', () => import('@/platform/Speech.native'));

const SILENCE = 2500;
const host = { addListener() {}, removeListeners() {}, start: vi.fn(), stop: vi.fn() };
const updateSearchString = vi.fn();
let setOpen: (isOpen: boolean) => void;

function Sheet() {
  const [isModalVisible, setModalVisible] = useState(false);
  setOpen = setModalVisible;
  return <SpeechToText onClose={() => setOpen(false)} {...{ isModalVisible, updateSearchString }} />;
}

async function listen(os: 'ios' | 'android') {
  runAs({ os });
  await renderScreen(Sheet);
  vi.useFakeTimers();
  await act(async () => setOpen(true));
}
const send = (event: string, text?: string) => act(async () => void DeviceEventEmitter.emit(event, text));
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
const isOpen = () => screen.queryByTestId('txtHeard') !== null;

beforeEach(() => {
  Object.assign(NativeModules, { SpeechRecognition: host });
  host.start.mockResolvedValue(undefined);
  host.stop.mockResolvedValue(undefined);
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

test('the text counts even if Android sends it after the end of speech, which closes the sheet', async () => {
  await listen('android');
  await send('partial', 'red');
  await send('end');
  expect(isOpen()).toBe(false);
  await send('result', 'red dress');
  expect(updateSearchString.mock.calls).toEqual([['red dress']]);
});

test('on iOS the sheet stays open until the shopper has been silent for a while', async () => {
  await listen('ios');
  await wait(SILENCE - 500);
  await send('partial', 'red');
  await wait(SILENCE - 500);
  await send('result', 'red');
  await send('end');
  await wait(SILENCE - 500);
  expect(isOpen()).toBe(true);
  await wait(500);
  expect(isOpen()).toBe(false);
});

test('the sheet waits for the permission, and a microphone that starts after it has closed is stopped', async () => {
  let allow = () => {};
  host.start.mockReturnValue(new Promise<void>((resolve) => (allow = resolve)));
  await listen('ios');
  await wait(SILENCE * 4);
  expect(isOpen()).toBe(true);
  await act(async () => setOpen(false));
  host.stop.mockClear();
  allow();
  await wait(0);
  expect(host.stop).toHaveBeenCalledOnce();
});
