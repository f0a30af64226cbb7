/*
 * Scrolls a rendered page through its thresholds and reads which form of the bar is shown, down
 * and back up again.
 */
import { act, fireEvent, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { renderScreen } from '@/testing/render';
import { ProductPage } from './ProductPage';

/**
 * The two texts from renderRight reveal which form of the bar is drawn.
 */
function Page() {
  return (
    <ProductPage
      navigation={useAppNavigation()}
      brand="Zento"
      name="Ribbed Clay Vase"
      onBackPress={() => {}}
      renderRight={(isFloating) => (isFloating ? 'over the pictures' : 'in the bar')}
      gallery={null}
      pictureHeight={500}
      rails={null}
      footer={null}
      list={{}}
    >
      {null}
    </ProductPage>
  );
}

test('the bar replaces the pictures, then names the product, and goes at the top', async () => {
  const page = await renderScreen(Page);
  const list = page.getByTestId('productPage');
  // Each row gives a scroll position, whether the bar is there, and whether the name is. The last
  // row jumps back up, since both flags must also turn off.
  for (const [position, ...expected] of [
    [443, false, false],
    [444, true, false],
    [499, true, false],
    [500, true, true],
    [10, false, false],
  ] as const) {
    list.scrollTop = position;
    act(() => void fireEvent.scroll(list));
    // The name is looked up as the subtitle, because the brand takes the title.
    await waitFor(() =>
      expect([page.queryByText('in the bar'), page.queryByText('Ribbed Clay Vase')].map(Boolean)).toEqual(
        expected,
      ),
    );
  }
});
