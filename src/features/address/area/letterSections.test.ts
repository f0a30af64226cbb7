import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { groupIntoAlphabetSections } from './letterSections';

beforeAll(() => I18nService.init());

const sections = (...names: string[]) =>
  groupIntoAlphabetSections(names.map((name) => ({ name }))).map(
    ({ title, data, index }) => `${index} ${title}: ${data.map(({ name }) => name).join(', ')}`,
  );

test('names are grouped by their first letter, all others come last', async () => {
  expect(sections('ajman', '6th of October', 'Deira', 'Abu Dhabi', 'Éze')).toEqual([
    '0 A: Abu Dhabi, ajman',
    '1 D: Deira',
    '2 #: 6th of October, Éze',
  ]);
  await I18nService.changeLanguage();
  expect(sections('دبي', 'Deira', 'أبوظبي', 'ابحر')).toEqual(['0 ا: ابحر', '1 د: دبي', '2 #: Deira, أبوظبي']);
  await I18nService.changeLanguage();
});
