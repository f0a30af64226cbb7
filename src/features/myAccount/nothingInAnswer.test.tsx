import { fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { EntertainerListScreen } from '@/features/partnerOffers/screens/EntertainerListScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { SavedAddresses } from './addressBook/SavedAddresses';
import { CommunicationsScreen } from './screens/CommunicationsScreen';
import { EditProfileInfoScreen } from './screens/EditProfileInfoScreen';
import { MyCreditScreen } from './screens/MyCreditScreen';
import { MyReviewsScreen } from './screens/MyReviewsScreen';
import { SavedCardsScreen } from './screens/SavedCardsScreen';
import { WriteToUsScreen } from './screens/WriteToUsScreen';
import { AccountService } from './services/AccountService';

const { layla } = shoppers;

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
});

test.each<[string, ComponentType]>([
  ['addresses', SavedAddresses],
  ['cards', SavedCardsScreen],
  ['reviews', MyReviewsScreen],
  ['credit', MyCreditScreen],
  ['newsletters', CommunicationsScreen],
  ['topics', WriteToUsScreen],
  ['partner offers', EntertainerListScreen],
])('an answer without content does not mean that there are no %s', async (_, Screen) => {
  for (const failure of ['empty', 'null'] as const) {
    sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure });
    const { unmount } = await renderScreen(Screen, { store: phone.store });
    await screen.findByTestId('btnRetry');
    unmount();
    sandbox.shared.faults.length = 0;
  }
});

test('a profile that failed to load can be loaded again, and not be edited before', async () => {
  phone.restart();
  await AuthService.restore();
  sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure: 'error' });
  await renderScreen(EditProfileInfoScreen, { store: phone.store });
  const retry = await screen.findByTestId('btnRetry');
  expect(screen.queryByTestId('txtFirstName')).toBeNull();
  sandbox.shared.faults.length = 0;
  fireEvent.click(retry);
  expect((await screen.findByTestId<HTMLInputElement>('txtFirstName')).value).toBe(layla.firstName);
});

test.runIf(!isHybris)(
  'saving fails when the profile was read without content, and overwrites nothing',
  async () => {
    const { attributes } = accountOf(layla);
    attributes.default_inventory_location_id = '1201';
    sandbox.shared.faults.push({ path: '/customers/', times: 1, delay: 0, failure: 'empty' });
    const names = { firstName: 'Layla', lastName: 'Haddad', gender: 'Female' };
    const save = AccountService.save({ ...names, dateOfBirthDay: '', dateOfBirthMonth: '' });
    await expect(save).rejects.toThrow();
    expect(attributes.default_inventory_location_id).toBe('1201');
  },
);

// Only the Hybris back end always answers with the profile.
test.each(isHybris ? (['empty', 'lost'] as const) : (['lost'] as const))(
  'a profile is saved even if the first answer is %s',
  async (failure) => {
    const answer = sandbox.fetch;
    const isChange = ({ method }: Request) => ['PUT', 'PATCH'].includes(method);
    vi.spyOn(sandbox, 'fetch').mockImplementation((request) => {
      if (isChange(request)) {
        vi.mocked(sandbox.fetch).mockImplementation(answer);
        sandbox.shared.faults.push({ path: '', times: 1, delay: 0, failure });
      }
      return answer(request);
    });
    const names = { firstName: 'Huda', lastName: 'Haddad', gender: AccountService.genders.female };
    await AccountService.save({ ...names, dateOfBirthDay: '', dateOfBirthMonth: '' });
    expect(accountOf(layla).firstName).toBe('Huda');
  },
);
