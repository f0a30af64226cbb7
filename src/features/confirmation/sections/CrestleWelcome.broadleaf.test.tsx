import { waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, shoppers } from '@/testing/shoppers';
import { CrestleWelcome } from './CrestleWelcome';

test('whoever has just bought the paid membership has it at once', async () => {
  const { kuwaiti } = shoppers;
  await LocaleService.setLocale({ country: 'kw' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(kuwaiti.email, kuwaiti.password));
  const isMember = () => isCrestleMember(UserSelector.getUserProfile(phone.store.getState())?.crestleEndDate);
  expect(isMember()).toBe(false);
  accountOf(kuwaiti).groups = ['CRESTLE'];
  await renderScreen(CrestleWelcome, { store: phone.store });
  await waitFor(() => expect(isMember()).toBe(true));
});
