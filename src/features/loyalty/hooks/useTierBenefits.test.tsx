import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { UserActions } from '@/features/session/state/UserActions';
import { phone } from '@/testing/phone';
import { useTierBenefits } from './useTierBenefits';

test('a tier’s benefits are numbers, with or without a sign for per cent', async () => {
  await phone.begin();
  const tierInformations = {
    silver: { extraOffers: '20', offerValue: '10%' },
    gold: { extraOffers: '2X' },
  };
  phone.store.dispatch(UserActions.updateFlags({ tierBenefitInfo: { tierInformations } }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={phone.store}>{children}</Provider>
  );
  const { current: benefitsOf } = renderHook(useTierBenefits, { wrapper }).result;
  expect(benefitsOf('SILVER')).toEqual({ extraOffers: 20, offerValue: 10 });
  expect(benefitsOf('GOLD')).toEqual({ extraOffers: 0, offerValue: 0 });
});
