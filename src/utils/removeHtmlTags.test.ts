import { expect, it } from 'vitest';
import { removeHtmlTags } from './removeHtmlTags';

it('only tags are removed, not other signs for less and more', () => {
  expect(removeHtmlTags('<p class="a">2 < 3 <br/>and <b>5 > 4</b></p>')).toBe('2 < 3 and 5 > 4');
});
