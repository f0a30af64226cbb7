/*
 * Walks from a listing over three products and back, using the real store and navigation. The walk
 * runs with shouldCustomizeStack on and off for the first product, and both must show the same
 * pages on the way back.
 */
import { act, fireEvent } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { useProductHistory } from './useProductHistory';

/** A page that names its product and leads to two others. */
function Product() {
  const navigation = useAppNavigation();
  const { code, skuId } = useParams<'productDetails'>();
  // The two roots name the product by different parameters, so either is accepted.
  const product = code ?? skuId ?? '';
  const history = useProductHistory(navigation, product);
  return (
    <>
      <Text>{`product ${product}`}</Text>
      {['b', 'c'].map((next) => (
        <Text key={next} onPress={() => history.openProduct(next)}>{`${product} to ${next}`}</Text>
      ))}
      <Text onPress={() => history.exchangeProduct('b2')}>{`other size of ${product}`}</Text>
      <Text onPress={history.goBack}>{`back from ${product}`}</Text>
    </>
  );
}

/**
 * Opens the first product without replacesProduct, so that product starts a list of its own.
 */
function Listing() {
  const navigation = useAppNavigation();
  const { inPlace } = useTestParams<{ inPlace: boolean }>();
  const open = () =>
    navigation.push('productDetails', {
      ...(isHybris ? { code: 'a' } : { skuId: 'a' }),
      shouldCustomizeStack: inPlace,
    });
  return <Text onPress={open}>listing</Text>;
}

// In one place, the list grows from a to a, b; the exchange makes it a, b2; then c joins. Going
// back therefore shows b2 and never b.
test.each([true, false])(
  'going back over three products ends at the listing (in one place: %s)',
  async (inPlace) => {
    const store = startStore();
    const page = await renderScreen(Listing, {
      store,
      params: { inPlace },
      others: { productDetails: Product },
    });
    // Waits for the next page's text before the following press, as that press needs its buttons.
    const press = async (text: string, then: string) => {
      await act(async () => void fireEvent.click(page.getByText(text)));
      await page.findByText(then);
    };
    await press('listing', 'product a');
    await press('a to b', 'product b');
    await press('other size of b', 'product b2');
    await press('b2 to c', 'product c');
    await press('back from c', 'product b2');
    await press('back from b2', 'product a');
    await press('back from a', 'listing');
    // The listing's text could be found while product a is still mounted, so its absence is
    // checked separately.
    await vi.waitFor(() => expect(page.queryByText('product a')).toBeNull());
    // Leaving the first product must empty the history, or its list would linger in the store.
    expect(ProductSelector.getOpenedProductStacks(store.getState())).toEqual([]);
  },
);
