import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { reasonOptions } from './reasonOptions';

beforeAll(() => I18nService.init());

test.each([
  [{ reasonCodes: [{ code: 'SMALL', value: 'Too small' }] }, 'SMALL', 'Too small'],
  [{ reasonCodes: [{ value: 'Too small' }] }, 'Too small', 'Too small'],
  [{ reasonCodes: [{ code: 'SMALL' }] }, 'SMALL', 'SMALL'],
  [{}, 'ResonNotListed', 'Another reason'],
])('the reasons %j are offered as "%s": %s', (reasons, value, label) => {
  expect(reasonOptions(reasons)).toEqual([{ value, label }]);
});
