import { Dimensions } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { colourSets } from './colours';
import { createStyles } from './createStyles';
import { theme } from './theme';

beforeEach(() => runAs());

test('styles follow the concept and the direction, even if these change after the styles were declared', () => {
  const styles = createStyles(({ font }) => ({ title: font.fontStyle.medium }));
  expect(styles.title).toEqual({ fontFamily: 'Lato-Medium' });
  expect(styles.title).toBe(styles.title);

  runAs({ isRTL: true });
  expect(styles.title).toEqual({ fontFamily: 'NotoKufiArabic-Regular', fontWeight: '500' });

  runAs({ concept: 'dovrin', os: 'ios' });
  expect(styles.title.fontFamily).toBe(isHybris ? 'Inter18pt-Bold' : 'Lato-Medium');
});

test('styles follow the size of the window', () => {
  const styles = createStyles(({ viewport }) => ({ half: { width: viewport.width / 2 } }));
  const turnTo = (width: number, height: number) => {
    vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    (window.visualViewport ?? window).dispatchEvent(new Event('resize'));
  };
  turnTo(844, 390);
  expect(styles.half.width).toBe(422);
  turnTo(390, 844);
  expect(styles.half.width).toBe(195);
});

test('a concept without a theme has the older colours, except for its brand colour', () => {
  runAs({ concept: 'nuvella' });
  const { brandColor, ...others } = theme.colors;
  expect(others).toMatchObject({
    primaryColor: colourSets.legacy.primaryColor,
    areaColor: colourSets.legacy.areaColor,
  });
  expect(brandColor).not.toBe(colourSets.legacy.brandColor);
});
