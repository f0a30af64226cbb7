import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { runAs } from '@/testing/runAs';
import { BannerTemplate } from '../models/BannerTemplate';
import { captionPlace } from './captionPlace';

test.each([
  [false, 'middle-left', 'left', 'flex-start', undefined],
  [false, 'Top-Right', 'left', 'flex-end', undefined],
  [true, 'middle-right', 'right', 'flex-start', undefined],
  [true, 'middle-left', 'left', 'flex-end', 'right'],
  // Without a side, the words stand where they are aligned to.
  [false, 'middle', 'right', 'flex-end', 'right'],
  [true, 'bottom', 'center', 'center', 'center'],
  [false, '', '', 'flex-start', undefined],
])('in Arabic: %s, words at "%s", aligned to "%s"', (isRTL, place, align, side, textAlign) => {
  runAs({ isRTL });
  const language = isRTL ? 'Ar' : 'En';
  const template = readModel(BannerTemplate, {
    [`templatePositionMobile${language}`]: place,
    [`ContentAreaAlignmentMobile${language}`]: align,
  });
  expect(captionPlace(template)).toMatchObject({ side, textAlign });
});
