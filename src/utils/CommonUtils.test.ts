/*
 * Exercises the gallery cut, the seasonal icon and the filter comparison. Configuration and
 * platform answers are replaced by spies on the objects that CommonUtils reaches, and these are
 * restored after each test so that no answer leaks into the next one.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { AppIcon } from '@/platform/AppIcon';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CommonUtils } from './CommonUtils';

afterEach(() => {
  vi.restoreAllMocks();
});

it('cuts the configured range out of a copy of the gallery', () => {
  // Counting from 1, a start of 2 and a count of 2 drop "b" and "c", at the indexes 1 and 2.
  vi.spyOn(configuration, 'current').mockReturnValue({
    infoGraphicImageRemove: { startIndex: 2, deleteCount: 2 },
  });
  const images = ['a', 'b', 'c', 'd'].map((url) => ({ url }));
  const shown = CommonUtils.hideInfographicImages(images);
  expect(shown).toEqual([{ url: 'a' }, { url: 'd' }]);
  // Writing to a returned image shows whether the objects were copied, not just the array.
  shown[0].url = 'changed';
  expect(images.map(({ url }) => url)).toEqual(['a', 'b', 'c', 'd']);
});

it('asks the host for the seasonal icon once, on iOS only', async () => {
  // This spy only records: the real change still runs, so the second iOS call finds the wanted
  // name in place and asks for nothing.
  const change = vi.spyOn(AppIcon, 'change');
  const current = vi.spyOn(configuration, 'current').mockReturnValue({ isAppIconChangeEnabled: true });
  await CommonUtils.changeAppIconForIOS();
  expect(change).not.toHaveBeenCalled();

  vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(true);
  await CommonUtils.changeAppIconForIOS();
  await CommonUtils.changeAppIconForIOS();
  // Without the flag the wanted icon is "Default", which differs from the current one and causes
  // the second request.
  current.mockReturnValue({});
  await CommonUtils.changeAppIconForIOS();
  expect(change.mock.calls.map(([name]) => name)).toEqual(['BlackFriday', 'Default']);
});

it('knows the same filters in another order', () => {
  const [red, small] = [
    { key: 'color', value: ['red'] },
    { key: 'size', value: ['S'] },
  ];
  const areSame = CommonUtils.compareFilterArraysDeepCheck;
  expect(areSame([red, small], structuredClone([small, red]))).toBe(true);
  // The lengths agree and each red is found on the other side; only the check in the opposite
  // direction notices "small".
  expect(areSame([red, red], [red, small])).toBe(false);
  expect(areSame([red], [])).toBe(false);
});
