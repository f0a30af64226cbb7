import { Dimensions } from 'react-native';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { ColorUtils } from './ColorUtils';
import { createStyles } from './createStyles';
import {
  getFallBackColor,
  getFallBackImage,
  getFallBackStyle,
  getFallBackTheme,
} from './fallbacks/fallbacks';
import { StyleUtils } from './StyleUtils';
import { ThemeService } from './ThemeService';
import { theme } from './theme';
import { buildViewport } from './viewport';

const useWindow = (width: number, height: number) =>
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });

beforeEach(() => runAs());
afterEach(() => vi.restoreAllMocks());

test('styles follow concept and direction, though they were declared before either was known', () => {
  const styles = createStyles(({ font, form }) => ({ title: { ...font.fontStyle.medium, ...form.input } }));
  expect(styles.title).toMatchObject({ fontFamily: 'Lato-Medium', textAlign: 'left' });
  expect(styles.title).toBe(styles.title);

  runAs({ isRTL: true });
  expect(styles.title).toMatchObject({
    fontFamily: 'NotoKufiArabic-Regular',
    fontWeight: '500',
    textAlign: 'right',
  });

  runAs({ concept: 'dovrin', os: 'ios' });
  expect(styles.title.fontFamily).toBe(isHybris ? 'Inter18pt-Bold' : 'Lato-Medium');
  expect(theme.form.buttonText.marginTop).toBe(isHybris ? 4 : undefined);
});

describe('phones are told apart by the height of their window', () => {
  test.each([
    // height, phone, room below the tabs, margin of the tab bar, iPhone14
    [844, 'ios', isHybris ? 20 : 0, 0, false],
    [780, 'ios', 20, 0, false],
    [956, 'ios', 0, 30, false],
    [852, 'ios', 0, 30, true],
    [926, 'ios', isHybris ? 20 : 0, 0, !isHybris],
    [844, 'android', isHybris ? 8 : 0, 0, false],
  ] as const)('%i on %s', (height, os, layoutBottomiPhone12, tabBarBottomMargin, iPhone14) => {
    runAs({ os });
    useWindow(390, height);
    expect(buildViewport()).toMatchObject({ layoutBottomiPhone12, tabBarBottomMargin, iPhone14 });
  });
});

test('half a point of a width is rounded up', () => {
  useWindow(375, 812);
  runAs({ concept: 'korvi' });
  expect(StyleUtils.widthPercentage(50)).toBe(188);
});

test('names that do not exist have no value, and a theme without sets of its own shows the legacy ones', () => {
  const { componentColor } = ThemeService.getAllColor;
  const unknown = 'nowhere:nothing' as string;
  expect([componentColor(unknown), componentColor('common:nothing'), componentColor('' as string)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(ThemeService.getComponentLayout({ name: 'nothing' })).toBeUndefined();
  expect(ThemeService.getThemeValueForKey('nothing')).toBeUndefined();
  expect(ThemeService.getComponentLayout({ name: '2X3' })).toMatchObject({ bannerTemplate: 'banimg-m-tc-3' });
  expect(ThemeService.getComponentLayout({ name: '1X4.5', themeName: 'unheard' })).toMatchObject({
    bannerTemplate: 'banimg-m-tc-4_5',
  });
  for (const fallback of [getFallBackTheme, getFallBackColor, getFallBackImage, getFallBackStyle]) {
    expect(fallback('constructor')).toEqual(fallback('legacy'));
  }
});

test('what a caller does to a set stays with the caller', () => {
  const set = getFallBackColor('zento_theme');
  set.components.common = {};
  expect(getFallBackColor('zento_theme').components.common).not.toEqual({});
});

test('colours that a concept does not name come from the palette', () => {
  runAs({ concept: 'nuvella' });
  expect(ColorUtils.getPrimaryColor()).toBe('#1FB9E3');
  expect(ColorUtils.getPrimaryThemeLightColor()).toMatch(/^#ddf4fa$/i);
  if (isHybris) return;
  runAs({ concept: 'voltari' });
  expect(ColorUtils.getPrimaryColor()).toBe('#be371d');
});
