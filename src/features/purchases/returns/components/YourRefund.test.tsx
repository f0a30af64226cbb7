import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { EarnedPoints } from '@/features/loyalty/order/EarnedPoints';
import { OrderMembership } from '@/features/loyalty/order/OrderMembership';
import { Order } from '@/features/orders/models/Order';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { cast, shoppers } from '@/testing/shoppers';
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
  ['a member without a wallet', people.withoutWallet, 'To your store credit', 1],
  ['a shopper without a membership', people.withoutMembership, 'To your store credit', 0],
  // At Hybris a wallet doesn't need a membership.
  [
    'a shopper whose membership is linked elsewhere',
    people.linkedElsewhere,
    isHybris ? 'To your Ovanti wallet' : 'To your store credit',
    0,
  ],
] as const)(
  '%s sees the right place of the refund, and points only with a membership',
  async (_, person, place, points) => {
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(person.email, person.password));
    await renderScreen(Page, { store: phone.store });
    await screen.findByText(place);
    await waitFor(() => expect(screen.queryAllByText(/earn 57 Ovanti points/)).toHaveLength(points));
  },
);

test.runIf(isHybris)('the wallet itself tells that it is open if the profile doesn’t', async () => {
  await phone.begin();
  answerWith('landingPage', {});
  await AuthService.enter(await AuthService.signInWithPassword(people.layla.email, people.layla.password));
  await renderScreen(Page, { store: phone.store });
  await screen.findByText('To your Ovanti wallet');
});

const WithConfirmation = () => (
  <>
    <Page />
    <OrderMembership json={null} order={order} isGuestMember={false} />
  </>
);

test.runIf(isHybris)(
  'in India, points have the name of another programme, also on the confirmation',
  async () => {
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(people.layla.email, people.layla.password));
    await LocaleService.setLocale({ country: 'in' });
    await renderScreen(WithConfirmation, { store: phone.store });
    await waitFor(() => expect(screen.queryAllByText(/earn 57 Varnel Rewards points/)).toHaveLength(2));
    const links = screen.getAllByTestId('btnCheckLoyaltyAccountNow').map(({ textContent }) => textContent);
    expect(links).toEqual(Array(2).fill('See my Varnel Rewards account'));
  },
);
