import { fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Filter } from '@/features/search/models/Filter';
import { categoryNames } from '@/features/search/services/categoryNames';
import { FilterType } from '@/models/FilterKeys';
import { renderScreen } from '@/testing/render';
import { CategoryPane } from './CategoryPane';

test.each([
  ['zt-women-t-shirts', undefined, 'zt-women'],
  ['zt-women', undefined, ''],
  ['zt-home-decor-wall-art', 'zt-home-decor', 'zt-home-decor'],
])('the way back from %s (listing of %s) leads to "%s"', async (current, top, parent) => {
  categoryNames.note('zt-women', 'Women');
  const choose = vi.fn();
  const filter = new Filter('categoryFacetValue.en', 'Categories', FilterType.Single, []);
  const view = await renderScreen(() => (
    <CategoryPane filter={filter} current={current} top={top} onChoose={choose} />
  ));
  fireEvent.click(await view.findByTestId('btnCategoryBack'));
  expect(choose).toHaveBeenCalledWith(parent);
});
