/*
 * Checks which group hash a page gets when it is requested just as the login state changes. A
 * store subscriber starts one userGroupHash call per change, and the answers are compared after
 * the sign-out.
 */
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { userGroupHash } from './userGroups';

test('pages requested during a sign-in or a sign-out are those for the new state', async () => {
  const store = startStore();
  const hashes: Promise<string>[] = [];
  let wasSignedIn = false;
  store.subscribe(() => {
    const isSignedIn = UserSelector.isUserLoggedIn(store.getState());
    // Runs a microtask later, when the dispatch that changed the state has returned.
    if (isSignedIn !== wasSignedIn) hashes.push(Promise.resolve().then(userGroupHash));
    wasSignedIn = isSignedIn;
  });
  const { email, password } = shoppers.vip;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await AuthService.signOut();
  expect(await Promise.all(hashes)).toEqual(['vip', '']);
});
