import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import { cast } from '@/testing/shoppers';
import { CardGreeting } from './CardGreeting';

const { email, password, country } = (isHybris ? cast.ae : cast.kw).cardHolder;

test('the bank’s card is not offered before it is known whether the shopper has one', async () => {
  configuration.change({ isCbccFeatureOnboarding: true });
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const letThrough = holdBack(({ method, url }) => method === 'GET' && /\/(loyalty|member)(\?|$)/.test(url));
  await renderScreen(CardGreeting, { store: phone.store });
  await allQuiet();
  expect(screen.queryByTestId('card-offered')).toBeNull();
  letThrough();
  await screen.findByTestId('card-approved');
});
