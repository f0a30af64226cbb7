import { act, fireEvent, screen, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import { allQuiet } from '@/testing/allQuiet';
import { renderScreen, startStore } from '@/testing/render';
import { need } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { RecommendationsScreen } from '../hybris/RecommendationsScreen';
import { HomeScreen } from './HomeScreen';

const Opened = () => 'opened';

test('all products of the engine’s rail open on a page of their own', async () => {
  need('departments', 'experiments');
  const others = { homeRecommendationScreen: RecommendationsScreen, productDetails: Opened };
  await renderScreen(HomeScreen, { others });
  const rail = await screen.findByTestId('rail_dept_rec_top_selling');
  fireEvent.click(within(rail).getByText('View all'));
  const tiles = within(await screen.findByTestId('recommendedProducts')).getAllByTestId(/^product_/);
  expect(tiles).toHaveLength(25);
  fireEvent.click(tiles[24]);
  expect(await screen.findByText('opened')).toBeTruthy();
});

test('a member’s wallet is pointed out once', async () => {
  const store = startStore();
  const { email, password } = shoppers.gold;
  const { unmount } = await renderScreen(HomeScreen, { store, others: { account: Opened } });
  act(() => NavigationService.navigationToScreen('account' as never));
  await act(async () => AuthService.enter(await AuthService.signInWithPassword(email, password)));
  await allQuiet();
  expect(screen.queryByTestId('walletHint'), 'behind another page').toBeNull();
  act(() => NavigationService.goBack());
  expect(await screen.findByTestId('walletHint')).toBeTruthy();
  unmount();
  await renderScreen(HomeScreen, { store });
  await allQuiet();
  expect(screen.queryByTestId('walletHint')).toBeNull();
});
