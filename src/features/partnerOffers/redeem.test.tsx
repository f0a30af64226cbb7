import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { type AppNavigation, useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { EntertainerDetailsScreen } from './screens/EntertainerDetailsScreen';
import { OffersService } from './services/OffersService';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;

beforeEach(async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
});

async function partner(keyword: string, branch = 0) {
  const { outlets = [] } = await OffersService.getOffers({ keyword, category: '', offset: 0 });
  const { merchant_id: merchantId, human_location: place } = outlets[branch];
  return { merchantId, place };
}

async function openOffer(Screen = EntertainerDetailsScreen, name = 'Stillwater'): Promise<void> {
  await renderScreen(Screen, { store: phone.store, params: await partner(name) });
  const [choose] = await screen.findAllByTestId('btnRedeem');
  await act(async () => void fireEvent.click(choose));
}

function type(pin: string): void {
  for (const [at, digit] of [...pin].entries())
    fireEvent.change(screen.getByTestId(`txtCode${at + 1}`), { target: { value: digit } });
}

test('an open offer is not shown as locked when its flag comes as a text', async () => {
  reword('"is_locked":false', '"is_locked":"false"');
  await openOffer();
});

test.each([0, 1])('a partner opens at the pressed branch: number %i', async (branch) => {
  const params = await partner('Glass Bottom', branch);
  await renderScreen(EntertainerDetailsScreen, { store: phone.store, params });
  await screen.findAllByTestId('btnRedeem');
  screen.getByText(params.place);
});

test('a wrong PIN shows the partner’s message', async () => {
  await openOffer();
  type('0000');
  await waitFor(() =>
    expect(screen.getByTestId('errMerchantPin').textContent).toBe('This PIN is not correct'),
  );
});

test.each(['lost', 'cut', 'nulls'] as const)(
  'an offer is shown as redeemed after a "%s" answer',
  async (failure) => {
    await openOffer();
    sandbox.shared.faults.push({ path: '/redeem', times: 1, delay: 0, failure });
    type('1122');
    await screen.findByTestId('txtRedeemed');
    await waitFor(() => expect(screen.queryByTestId('txtCode1')).toBeNull());
    expect(sandbox.shared.requests.filter(({ path }) => path.endsWith('/redeem'))).toHaveLength(1);
  },
);

test('an offer that can be used several times says that it was just redeemed', async () => {
  reword('"redeemability":2', '"redeemability":3');
  await openOffer();
  type('1122');
  await screen.findByTestId('txtRedeemed');
  expect(screen.queryByTestId('txtCode1')).toBeNull();
});

test('an offer without its state can be redeemed', async () => {
  reword('"redeemability"', '"other"');
  await openOffer();
  type('1122');
  await screen.findByTestId('txtRedeemed');
});

test.each([
  ['is empty', {}, 'txtRedeemed'],
  ['doesn’t say so', { data: { message: 'The PIN is wrong' } }, 'errMerchantPin'],
  ['lacks its data', { message: 'The PIN is wrong' }, 'errMerchantPin'],
])(
  'an offer that stays open counts as redeemed only if the response says so: it %s',
  async (_, body, shownId) => {
    reword('"redeemability":2', '"redeemability":3');
    await openOffer();
    answerWith('/redeem', body);
    type('1122');
    await screen.findByTestId(shownId);
  },
);

test('a page that changes to another partner redeems that partner’s offer', async () => {
  let goTo: AppNavigation['setParams'] = () => undefined;
  await openOffer(() => {
    goTo = useAppNavigation().setParams;
    return <EntertainerDetailsScreen />;
  }, 'Saffron');
  const next = await partner('Stillwater');
  act(() => goTo<'partnerOfferDetails'>(next));
  await screen.findByRole('heading', { name: 'Stillwater Spa' });
  fireEvent.click(screen.getAllByTestId('btnRedeem')[0]);
  type('1122');
  await screen.findByTestId('txtRedeemed');
});

test('offers that the app can’t read leave a sentence in their place', async () => {
  const params = await partner('Stillwater');
  sandbox.shared.settingsOf('commerce').switches.agreedNames = 'on';
  await renderScreen(EntertainerDetailsScreen, { store: phone.store, params });
  await screen.findByTestId('txtNoOffers');
  expect(screen.queryByTestId('partnerOffer')).toBeNull();
});
