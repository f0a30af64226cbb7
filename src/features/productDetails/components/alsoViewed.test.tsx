import { act, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { need, sandbox } from '@/testing/sandbox';
import { useProductHistory } from '../history/useProductHistory';
import { AlsoViewed } from './AlsoViewed';

const productOf = ({ id, colours }: typeof special.standard) => ({ code: colours[0].id, baseProductPK: id });
const [vase, shirt] = [productOf(special.standard), productOf(special.coloursAndSizes)];

function VasePage() {
  const history = useProductHistory(useAppNavigation(), vase.code);
  return <AlsoViewed product={vase} history={history} />;
}

let store: ReturnType<typeof startStore>;
const engine = () => sandbox.shared.settingsOf('monetate');
const namesOfStore = () =>
  RailSelector.customersViewedRecommendations(store.getState())?.products.map(({ name }) => name) ?? [];
const firstOfStore = () => namesOfStore().at(0);

beforeEach(async () => {
  need('experiments', 'recommendations');
  runAs();
  store = startStore();
  await RecommendationsService.initializeEngine();
});

/** Loads the recommendations of another product, as its page would. Returns one that this product doesn't have. */
async function askForShirt(): Promise<string> {
  const before = firstOfStore();
  const previousNames = namesOfStore();
  await act(async () => {
    store.dispatch(RailActions.getCustomersViewedProductsForPDP(shirt));
    await waitFor(() => expect(firstOfStore() ?? before).not.toBe(before));
  });
  return namesOfStore().find((name) => !previousNames.includes(name))!;
}

test('a page keeps its recommendations while another product is opened over it', async () => {
  const page = await renderScreen(VasePage, { store });
  await page.findByText('Customers also viewed');
  const recommendation = firstOfStore()!;
  const others = await askForShirt();
  expect(page.getByText(recommendation)).toBeTruthy();
  expect(page.queryByText(others)).toBeNull();
});

test('a page that waits for its recommendations does not show those of another product', async () => {
  engine().delay = 100;
  const page = await renderScreen(VasePage, { store });
  engine().delay = 0;
  await askForShirt();
  await allQuiet();
  expect(page.queryByText('Customers also viewed')).toBeNull();
});
