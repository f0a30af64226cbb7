/*
 * Follows errors through messageOf and messageForShopper together, because the first marks the
 * texts that the second must hide.
 */
import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { ErrorForShopper } from './ErrorForShopper';
import { messageForShopper, messageOf } from './messageForShopper';

beforeEach(() => I18nService.init());

const GENERAL = 'Something went wrong. Please try again.';

test.each([
  [new TypeError('e.map is not a function'), GENERAL],
  [new Error('No end after 10000 ms'), GENERAL],
  [new ErrorForShopper('This code has been used'), 'This code has been used'],
  // Pages have texts of their own for such codes.
  [new Error('WishListNoExists'), 'WishListNoExists'],
])('in place of "%s" a shopper reads "%s"', (error, text) => {
  // "No end after 10000 ms" has spaces, so it gets the log prefix and becomes the general text.
  expect(messageForShopper(messageOf(error))).toBe(text);
});
