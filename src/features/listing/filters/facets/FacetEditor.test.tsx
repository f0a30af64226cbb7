import { fireEvent } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Filter } from '@/features/search/models/Filter';
import { FilterOption } from '@/features/search/models/FilterOption';
import { FilterType } from '@/models/FilterKeys';
import { renderScreen } from '@/testing/render';
import { FacetEditor } from './FacetEditor';

const titles = ['أرديسا', 'زينتو', 'XL', 'XXL'];
const brands = new Filter(
  'manufacturerName.ar',
  'العلامة التجارية',
  FilterType.Multiple,
  titles.map((title) => new FilterOption(title, title, 1)),
  1,
);
const Brands = () => <FacetEditor filter={brands} active={[]} onChange={() => {}} />;

test.each([
  ['ارديسا', ['أرديسا']],
  ['xl', ['XL', 'XXL']],
  ['?', []],
])('typing "%s" finds the options of a filter, whatever marks their letters have', async (typed, options) => {
  const view = await renderScreen(Brands);
  fireEvent.change(await view.findByTestId('tiSearchInput'), { target: { value: typed } });
  const texts = view.queryAllByTestId(/^txtRefineSelectionText_/).map(({ textContent }) => textContent);
  expect(texts).toEqual(options);
});
