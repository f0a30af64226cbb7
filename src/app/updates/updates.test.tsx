import { render } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { isHybris } from '@/root';
import { sandbox } from '@/testing/sandbox';
import { CodePushChannelManager } from './CodePushChannelManager';

const MINUTE = 60_000;

test.each(
  isHybris
    ? [
        ['tillo', 'release', 'android', 'hybris-tillo-production-android______'],
        ['zento', 'prodStage', 'ios', '---NA---'],
        ['voltari', 'release', 'ios', undefined],
        ['zento', 'nightly', 'ios', undefined],
      ]
    : [
        ['voltari', 'debug', 'android', 'broadleaf-voltari-staging-android____'],
        ['voltari', 'prodStage', 'ios', ''],
        ['ombrin', 'release', 'ios', undefined],
      ],
)('the %s app, built as "%s" for %s, asks for updates with its own key', (CONCEPT, SCHEME, os, key) => {
  const was = { ...BuildConfig };
  const phone = Device.os;
  Object.assign(BuildConfig, { CONCEPT, SCHEME });
  Object.assign(Device, { os });
  expect(CodePushChannelManager.getCodePushChannel()).toBe(key);
  Object.assign(BuildConfig, was);
  Object.assign(Device, { os: phone });
});

describe('an update', () => {
  const restart = vi.fn();
  const publish = (published: string) => {
    sandbox.shared.settingsOf('updates').switches = { published };
  };
  const show = (state: 'visible' | 'hidden') => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const reports = () => sandbox.shared.events.map(({ payload }) => (payload as { label: string }).label);

  /** The version in every call to a back end and every report. */
  const runningScripts = async () => (await import('@/utils/codeBundleId')).codeBundleId;

  /** Restarts the scripts. */
  async function start(): Promise<void> {
    vi.resetModules();
    vi.doMock('@/platform/AppProcess', () => ({ AppProcess: { restart } }));
    const { default: CodePushSync } = await import('./CodePushSync');
    render(<CodePushSync />).unmount();
    await vi.advanceTimersByTimeAsync(10);
  }

  beforeEach(() => {
    vi.useFakeTimers();
    restart.mockClear();
    show('visible');
  });

  test('that is mandatory is installed at once, and reported once it runs', async () => {
    publish('mandatory');
    await start();
    expect(restart).toHaveBeenCalledTimes(1);
    expect(await runningScripts()).toBe(Device.buildNumber);
    await start();
    expect(restart).toHaveBeenCalledTimes(1);
    expect(reports()).toEqual(['41200_2']);
    expect(await runningScripts()).toBe('41200_2');
  });

  test('that is optional is installed after 15 minutes in the background', async () => {
    publish('optional');
    await start();
    show('hidden');
    await vi.advanceTimersByTimeAsync(15 * MINUTE - 1);
    show('visible');
    await vi.advanceTimersByTimeAsync(60 * MINUTE);
    expect(restart).not.toHaveBeenCalled();
    show('hidden');
    await vi.advanceTimersByTimeAsync(15 * MINUTE);
    expect(restart).toHaveBeenCalledTimes(1);
  });

  test('that fails to start is undone and tried again after an hour, ten times at most', async () => {
    publish('broken');
    await start();
    let tries = 0;
    for (let hour = 0; hour < 14; hour += 1) {
      restart.mockClear();
      // The new version starts and fails, so the previous one runs again.
      await start();
      await start();
      tries += restart.mock.calls.length > 0 ? 1 : 0;
      restart.mockClear();
      await vi.advanceTimersByTimeAsync(59 * MINUTE);
      await start();
      expect(restart, 'too early').not.toHaveBeenCalled();
      await vi.advanceTimersByTimeAsync(2 * MINUTE);
      await start();
    }
    expect(tries).toBe(11);
    expect(reports()).not.toContain('41200_3');
  });
});
