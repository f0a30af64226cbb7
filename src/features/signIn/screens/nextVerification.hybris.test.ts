/*
 * Checks that after a Hybris sign-in outside the basket, only an explicit `isDeviceVerified:
 * false` leads to the device question, while a missing value asks nothing.
 */
import { expect, test } from 'vitest';
import { Profile } from '@/features/account/models/Profile';
import { readModel } from '@/models/model';
import { nextVerification } from './nextVerification';

test.each([
  ['is new', { isDeviceVerified: false }, 'device'],
  ['is known', { isDeviceVerified: true }, undefined],
  ['is not mentioned', {}, undefined],
])('a phone that %s to the back end: next verification', (_, overview, verification) => {
  expect(nextVerification('signIn', readModel(Profile, { overview }), false)).toBe(verification);
});
