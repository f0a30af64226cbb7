import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { cast, shoppers } from '@/testing/shoppers';
import { EarnedPoints } from '../../components/EarnedPoints';
import { YourRefund } from './YourRefund';

const order = readModel(Order, {
  totalLoyaltyPoints: 57,
  refundData: { totalRefundAmount: { value: 9 }, myCreditAmount: { value: 9 } },
});
const Page = () => (
  <>
    <YourRefund order={order} />
    <EarnedPoints order={order} />
  </>
);
const people = isHybris ? shoppers : cast.kw;

test.each([
  ['a member', people.layla, 'To your Ovanti wallet', 1],
  ['somebody else', people.withoutMembership, 'To your store credit', 0],
] as const)('%s hears of the money and points that there really are', async (_, person, place, points) => {
  await phone.begin();
  await AuthService.enter(await AuthService.password(person.email, person.password));
  await renderScreen(Page, { store: phone.store });
  await screen.findByText(place);
  await waitFor(() => expect(screen.queryAllByText(/earn 57 Ovanti points/)).toHaveLength(points));
});

test.runIf(isHybris)('in India, points belong to another programme', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.password(people.layla.email, people.layla.password));
  await LocaleService.setLocale({ country: 'in' });
  await renderScreen(Page, { store: phone.store });
  await screen.findByText(/earn 57 Varnel Rewards points/);
  expect(screen.getByTestId('btnCheckOvantiAccount').textContent).toBe('See my Varnel Rewards account');
});
