import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { BasketScreen } from '../screens/BasketScreen';

const decide = () => phone.store.dispatch(RecommendationActions.fetchHomeScreenAbTestData());

test('an experiment shows the bar and the charges of delivery, while everybody reads what is missing to free delivery', async () => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(shoppers.gold.email, shoppers.gold.password));
  await renderScreen(BasketScreen, { store: phone.store });
  const words = await screen.findByText(/away from free delivery/);
  expect(screen.queryByTestId('btnDeliveryCharges')).toBeNull();
  decide();
  await screen.findByTestId('btnDeliveryCharges');
  expect(screen.getByTestId('freeDelivery').textContent).toContain('AED 150');

  sandbox.shared.settingsOf('monetate').switches.FREE_SHIPPING_AB_TESTING = 'hidden';
  decide();
  await waitFor(() => expect(screen.queryByTestId('btnDeliveryCharges')).toBeNull());
  expect(screen.getByTestId('freeDelivery').textContent).toBe(words.textContent);
});
