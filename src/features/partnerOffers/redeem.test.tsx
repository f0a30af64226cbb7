import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { EntertainerDetailsScreen } from './screens/EntertainerDetailsScreen';
import { OffersGateway } from './services/OffersGateway';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;

beforeEach(async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(shopper.email, shopper.password));
});

test('an offer that was had shows as redeemed, also when the answer was lost', async () => {
  const { outlets = [] } = await OffersGateway.offers({ keyword: 'Stillwater', category: '', offset: 0 });
  await renderScreen(EntertainerDetailsScreen, {
    store: phone.store,
    params: { merchantId: outlets[0].merchant_id },
  });
  const [choose] = await screen.findAllByTestId('btnRedeem');
  await act(async () => void fireEvent.click(choose));
  sandbox.shared.faults.push({ path: '/redeem', times: 1, delay: 0, failure: 'lost' });
  for (const [at, digit] of [...'1122'].entries())
    fireEvent.change(screen.getByTestId(`txtCode${at + 1}`), { target: { value: digit } });
  await screen.findByTestId('txtRedeemed');
  await waitFor(() => expect(screen.queryByTestId('txtCode1')).toBeNull());
  expect(sandbox.shared.requests.filter(({ path }) => path.endsWith('/redeem'))).toHaveLength(1);
});
