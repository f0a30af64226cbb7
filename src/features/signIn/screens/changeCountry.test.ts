/*
 * Takes a guest to another country and back, checking what is hidden there and what is still
 * stored. `moveTo` confirms the alert, waits for the mocked restart, then sets the locale and
 * begins again by hand, as no real restart does it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { CountryCode } from '@/config/countries';
import { linesSetAside } from '@/features/cart/services/linesSetAside';
import { LocaleService } from '@/i18n/LocaleService';
import { AppProcess } from '@/platform/AppProcess';
import { isHybris } from '@/root';
import { rootSecrets } from '@/storage/rootSecrets';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { changeCountry } from './changeCountry';

const restart = vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});

async function moveTo(country: CountryCode): Promise<void> {
  // Both tests share this spy. A call left from an earlier move would end the wait below before
  // this move had restarted anything.
  restart.mockClear();
  changeCountry(country, () => {});
  fireEvent.click(await screen.findByText('Continue'));
  await waitFor(() => expect(restart).toHaveBeenCalled());
  await phone.read();
  await LocaleService.setLocale({ country });
  await phone.begin();
  await linesSetAside.returnToCart();
  await phone.read();
}

/**
 * The root decides the pair of countries: `ae` and `sa` for Hybris, otherwise `kw` and `bh`.
 */
const [home, away] = isHybris ? (['ae', 'sa'] as const) : (['kw', 'bh'] as const);

test('a guest’s basket does not move to another country, and is there again after coming back', async () => {
  await LocaleService.setLocale({ country: home });
  await phone.begin();
  for (const product of [special.standard, special.thousands]) await putInBasket(phone.skuOf(product));
  await linesSetAside.moveFromCart([phone.lineOf(special.standard)]);
  await moveTo(away);
  expect(phone.pieces()).toEqual([]);
  await moveTo(home);
  expect(phone.pieces()).toContainEqual([special.thousands.name.en, 1]);
});

test('a guest’s unconfirmed orders are still known after a change of country', async () => {
  await LocaleService.setLocale({ country: home });
  await phone.begin();
  // The content doesn't matter here, just that the same text is read back after the move.
  await rootSecrets.ordersAwaitingCode.write('[]');
  await moveTo(away);
  expect(await rootSecrets.ordersAwaitingCode.read()).toBe('[]');
});
