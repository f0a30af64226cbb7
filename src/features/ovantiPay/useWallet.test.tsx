import { act } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { useWallet } from './useWallet';

const Wallet = () => <p>{useWallet()?.walletBalance}</p>;
const Pages = () => (
  <>
    <Wallet />
    <Wallet />
  </>
);

test.each(['fullWallet', 'withoutWallet'] as const)(
  'all open pages with the wallet load it once after a sign-in, and later ones don’t again: %s',
  async (name) => {
    await phone.begin();
    const { unmount } = await renderScreen(Pages, { store: phone.store });
    const { email, password } = shoppers[name];
    await act(async () => AuthService.enter(await AuthService.signInWithPassword(email, password)));
    await allQuiet();
    unmount();
    await renderScreen(Pages, { store: phone.store });
    await allQuiet();
    const path = isHybris ? /\/walletBalance$/ : /\/wallet$/;
    expect(sandbox.shared.requests.filter((request) => path.test(request.path))).toHaveLength(1);
  },
);
