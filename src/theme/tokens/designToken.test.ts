import { beforeEach, expect, test } from 'vitest';
import { runAs } from '@/testing/runAs';
import { createStyles } from '../createStyles';
import { designTokens, resolveTilloDesignToken } from './designToken';
import { designTokenUtils } from './designTokenUtils';
import { tokenSet } from './tokenSets';

beforeEach(() => runAs({ concept: 'tillo' }));

test('Tillo can change between its designs and back again', () => {
  const newDesign = tokenSet('tl_theme', 'en');
  const styles = createStyles(() => ({
    button: { borderRadius: designTokens().buttonRadius },
  }));
  expect(designTokens()).toEqual(newDesign);
  expect(styles.button.borderRadius).toBe(12);

  resolveTilloDesignToken(false, true);
  expect(designTokens()).toEqual(tokenSet('tl_theme_legacy', 'en'));

  resolveTilloDesignToken(false, false);
  expect(designTokens()).toEqual(tokenSet('legacy', 'en'));
  expect(styles.button.borderRadius).toBe(8);

  resolveTilloDesignToken(true, true);
  expect(designTokens()).toEqual(newDesign);
  expect(styles.button.borderRadius).toBe(12);
});

test('other concepts keep their tokens', () => {
  runAs({ concept: 'korvi' });
  resolveTilloDesignToken(false, false);
  expect(designTokens()).toEqual(tokenSet('kv_theme', 'en'));
});

test.each([
  ['dovrin', true, 'ReadexPro-Light'],
  ['korvi', true, 'Dubai-Regular'],
  ['korvi', false, 'Lato-Regular'],
  ['voltari', false, 'NunitoSans10pt-Regular'],
])('%s (right to left: %s) uses the font %s', (concept, isRTL, family) => {
  runAs({ concept, isRTL });
  expect(designTokenUtils.getFontFamily('regular')).toBe(family);
});
