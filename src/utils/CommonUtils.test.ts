import { Dimensions } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { AppIcon } from '@/platform/AppIcon';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CommonUtils } from './CommonUtils';

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  [{ x: 0.02, y: 0.5 }, 400, false, { adjustedX: 10, adjustedY: 162 }],
  [{ x: 0.98, y: 0.5 }, 400, false, { adjustedX: 190, adjustedY: 162 }],
  [{ x: 0.98, y: 0.5 }, 400, true, { adjustedX: 10, adjustedY: 162 }],
  [{ x: 0.5, y: 0.05 }, 400, false, { adjustedX: 100, adjustedY: 49 }],
  [{ x: 0.9, y: 0.5 }, 150, false, { adjustedX: 10, adjustedY: 162 }],
])('keeps the pop-up of %j inside a picture %d wide (right to left: %j)', (points, width, isRTL, place) => {
  expect(CommonUtils.calculateHotspotPopupPosition({ points }, width, 500, isRTL)).toEqual(place);
});

it('cuts the configured range out of a copy of the gallery', () => {
  vi.spyOn(configuration, 'current').mockReturnValue({
    infoGraphicImageRemove: { startIndex: 2, deleteCount: 2 },
  });
  const images = ['a', 'b', 'c', 'd'].map((url) => ({ url }));
  const shown = CommonUtils.hideInfographicImages(images);
  expect(shown).toEqual([{ url: 'a' }, { url: 'd' }]);
  shown[0].url = 'changed';
  expect(images.map(({ url }) => url)).toEqual(['a', 'b', 'c', 'd']);
});

it('asks the host for the seasonal icon once, on iOS only', async () => {
  const change = vi.spyOn(AppIcon, 'change');
  const current = vi.spyOn(configuration, 'current').mockReturnValue({ isAppIconChangeEnabled: true });
  await CommonUtils.changeAppIconForIOS();
  expect(change).not.toHaveBeenCalled();

  vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(true);
  await CommonUtils.changeAppIconForIOS();
  await CommonUtils.changeAppIconForIOS();
  current.mockReturnValue({});
  await CommonUtils.changeAppIconForIOS();
  expect(change.mock.calls.map(([name]) => name)).toEqual(['BlackFriday', 'Default']);
});

it.each([
  [375, 812, 16],
  [750, 1334, 26],
  [320, 812, 14],
])('fits a size of 16 to a window of %d × %d', (width, height, size) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  expect(CommonUtils.normalizeSize(16)).toBe(size);
});

it('knows the same filters in another order', () => {
  const [red, small] = [
    { key: 'color', value: ['red'] },
    { key: 'size', value: ['S'] },
  ];
  const areSame = CommonUtils.compareFilterArraysDeepCheck;
  expect(areSame([red, small], structuredClone([small, red]))).toBe(true);
  expect(areSame([red, red], [red, small])).toBe(false);
  expect(areSame([red], [])).toBe(false);
});
