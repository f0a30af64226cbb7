import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { getBackEndLists } from '@/testing/lists';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { SharedViewListScreen } from './screens/SharedViewListScreen';

const { layla, newcomer } = shoppers;
const press = async (testId: string) => fireEvent.click(await screen.findByTestId(testId));

test.each([
  ['shortened', 1],
  ['emptied', 0],
])('copying a shared list that was %s meanwhile copies, and reports, only what is left', async (_, left) => {
  const alerts = { success: vi.spyOn(AlertHelper, 'success'), error: vi.spyOn(AlertHelper, 'error') };
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(newcomer.email, newcomer.password));
  const shared = getBackEndLists(layla).find(({ name }) => name === 'Gifts')!;
  await renderScreen(SharedViewListScreen, { store: phone.store, params: { guid: shared.id } });
  const rows = () => screen.queryAllByTestId(/^listed_/);
  await waitFor(() => expect(rows()).toHaveLength(2));

  shared.entries.length = left;
  await press('btnAddAddress');
  await press('btnNewList');
  fireEvent.change(await screen.findByTestId('txtListName'), { target: { value: 'Mine' } });
  await act(() => press('btnListName'));
  await waitFor(() => expect(rows()).toHaveLength(left));
  await waitFor(() => expect(alerts[left ? 'success' : 'error']).toHaveBeenCalledOnce());
  expect(alerts[left ? 'error' : 'success']).not.toHaveBeenCalled();
  expect(getBackEndLists(newcomer).find(({ name }) => name === 'Mine')?.entries.length).toBe(
    left || undefined,
  );
});
