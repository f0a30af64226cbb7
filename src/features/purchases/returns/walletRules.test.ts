import { expect, test } from 'vitest';
import { walletState } from './walletRules';

test.each([
  ['LINKED', undefined, true, 'open'],
  ['LINKED', undefined, false, 'not offered'],
  ['UNLINKED', undefined, false, 'open'],
  ['UNLINKED', 'LINKED_ACCOUNT', true, 'blocked'],
  ['UNLINKED', 'FAIL', false, 'not offered'],
  ['ACCOUNT_CREATION_IN_PROGRESS', undefined, true, 'being created'],
  ['BLOCKED', undefined, true, 'blocked'],
  ['', undefined, false, 'open'],
])(
  'a wallet as refund destination: membership "%s", found account "%s", offered %s',
  (membership, lookUpResult, hasOption, state) => {
    expect(walletState({ membership, lookUpResult, hasOption })).toBe(state);
  },
);
