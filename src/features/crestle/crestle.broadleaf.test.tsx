import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { CrestleMembershipScreen } from './screens/CrestleMembershipScreen';

test('the membership can still be bought after its page has failed', async () => {
  await phone.begin();
  sandbox.shared.faults.push({ path: 'crestlebenefits', times: 1, delay: 0, failure: 'error' });
  await renderScreen(CrestleMembershipScreen, { store: phone.store });
  const again = await screen.findByRole('button', { name: /try again|retry/i });
  expect(screen.queryByTestId('btnJoinCrestle')).toBeNull();
  await act(async () => void fireEvent.click(again));
  await screen.findByTestId('btnJoinCrestle');
});
