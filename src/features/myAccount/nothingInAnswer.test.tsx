/*
 * Separates three meanings of an answer with little or nothing in it. A read without content is a
 * failure that offers a retry, a record without its list means an empty list, and a change
 * answered with nothing counts as done. Each test begins signed in and adds its faults or its
 * replacement of sandbox.fetch afterwards, so the sign-in itself is not disturbed. Results are
 * checked on screen or in the account held by the test back end.
 */
import { fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { addressBook } from '@/features/address/book/addressBook';
import { EntertainerListScreen } from '@/features/partnerOffers/screens/EntertainerListScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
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
  // Broadleaf's service has no record for an address without newsletters.
  ...(isHybris ? [['newsletters', CommunicationsScreen] as [string, ComponentType]] : []),
  ['topics', WriteToUsScreen],
  ['partner offers', EntertainerListScreen],
])('an answer without content does not mean that there are no %s', async (_, Screen) => {
  for (const failure of ['empty', 'null'] as const) {
    // The supply of 99 is meant to outlast repeated requests. What remains is removed at the end
    // of the round, or the 'empty' faults would still be queued in the round for 'null'.
    sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure });
    const { unmount } = await renderScreen(Screen, { store: phone.store });
    await screen.findByTestId('btnRetry');
    // Without this the button of the first round would still be on screen and satisfy the search
    // in the second.
    unmount();
    sandbox.shared.faults.length = 0;
  }
});

test.each<[string, ComponentType]>([
  ['addresses', SavedAddresses],
  ['cards', SavedCardsScreen],
])('a record that leaves out its empty list means that there are no %s', async (_, Screen) => {
  // The function is taken before the spy replaces it; calling sandbox.fetch inside the mock would
  // call the mock again without end.
  const { fetch } = sandbox;
  // An object without the list is a proper record, unlike the empty and null answers above, so the
  // screen must say that there is nothing yet instead of offering a retry.
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) =>
    /\/(addresses|paymentdetails|saved-payments)\b/.test(request.url) ? Response.json({}) : fetch(request),
  );
  await renderScreen(Screen, { store: phone.store });
  await screen.findByTestId('nothingYet');
});

test('a profile that failed to load can be loaded again, and not be edited before', async () => {
  // The restart comes before the faults are queued: the session is restored undisturbed, and the
  // first failures fall on the screen's own loading of the profile.
  phone.restart();
  await AuthService.restore();
  sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure: 'error' });
  await renderScreen(EditProfileInfoScreen, { store: phone.store });
  const retry = await screen.findByTestId('btnRetry');
  // An editable form at this point could save blank fields over a profile that was not read.
  expect(screen.queryByTestId('txtFirstName')).toBeNull();
  // The queue must be empty before the click, or the retry would run into the remaining faults.
  sandbox.shared.faults.length = 0;
  fireEvent.click(retry);
  expect((await screen.findByTestId<HTMLInputElement>('txtFirstName')).value).toBe(layla.firstName);
});

test.runIf(!isHybris)(
  'saving fails when the profile was read without content, and overwrites nothing',
  async () => {
    const { attributes } = accountOf(layla);
    // This attribute is not among the values passed to save, so it survives only if nothing is
    // written on the basis of the empty read.
    attributes.default_inventory_location_id = '1201';
    // Only one request fails. A save that carried on regardless would reach a working back end,
    // and the last expectation would notice the damage.
    sandbox.shared.faults.push({ path: '/customers/', times: 1, delay: 0, failure: 'empty' });
    const names = { firstName: 'Layla', lastName: 'Haddad', gender: 'Female' };
    const save = AccountService.save({ ...names, dateOfBirthDay: '', dateOfBirthMonth: '' });
    await expect(save).rejects.toThrow();
    expect(attributes.default_inventory_location_id).toBe('1201');
  },
);

test('a change that is answered with nothing counts as made', async () => {
  const { fetch } = sandbox;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) => {
    // The request is carried out first and only its answer is swapped for an empty one, so the
    // change really is stored. GET requests keep their answers, which lets the test read the
    // result back.
    const answer = await fetch(request);
    return /users\/current$|customers\/|addresses/.test(request.url) && request.method !== 'GET'
      ? new Response('')
      : answer;
  });
  const names = { firstName: 'Huda', lastName: 'Haddad', gender: AccountService.genders.female };
  await AccountService.save({ ...names, dateOfBirthDay: '', dateOfBirthMonth: '' });
  expect((await AuthService.reloadProfile())?.firstName).toBe('Huda');

  const typedAddress = { firstName: 'Huda', addressLine1: 'Marasi Drive', regionAreaCode: 'DXB07' };
  const { id } = await addressBook.save(readModel(Address, { ...typedAddress, phoneNumber: '501112233' }));
  // The empty answer cannot supply the id of the new address, yet save must return one that exists
  // in the account.
  expect(accountOf(layla).addresses.map((address) => address.id)).toContain(id);
});

test('a profile is saved even if the first answer is lost', async () => {
  const answer = sandbox.fetch;
  const isChange = ({ method }: Request) => ['PUT', 'PATCH'].includes(method);
  vi.spyOn(sandbox, 'fetch').mockImplementation((request) => {
    if (isChange(request)) {
      // The first change puts the plain function back and queues a single lost answer, which that
      // same request then meets. A second attempt goes through normally, so save succeeds only if
      // it copes with one loss.
      vi.mocked(sandbox.fetch).mockImplementation(answer);
      sandbox.shared.faults.push({ path: '', times: 1, delay: 0, failure: 'lost' });
    }
    return answer(request);
  });
  const names = { firstName: 'Huda', lastName: 'Haddad', gender: AccountService.genders.female };
  await AccountService.save({ ...names, dateOfBirthDay: '', dateOfBirthMonth: '' });
  expect(accountOf(layla).firstName).toBe('Huda');
});
