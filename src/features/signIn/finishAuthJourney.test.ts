import { expect, test } from 'vitest';
import { type AuthOpener, type AuthOutcome, finishAuthJourney, handOn } from './finishAuthJourney';

const NAMES = [
  'onDismissCallback',
  'onCallback',
  'onBuyNowCallback',
  'onOvantiCallback',
  'addProductToFavourite',
  'openMyListModel',
  'openCreateListModal',
  'openAddressListModal',
] as const;

/** An opener that records its calls. */
function recorded(more: AuthOpener = {}, names: readonly string[] = NAMES) {
  const calls: string[] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) => {
      calls.push([name, ...values.map(String)].join(' ').trim());
    };
  const opener: AuthOpener = { ...Object.fromEntries(names.map((name) => [name, note(name)])), ...more };
  return { opener, calls, leave: note('leave') };
}

const lists = ['openMyListModel', 'openCreateListModal', 'openAddressListModal'];
const noLists = { showMyListPopup: false, showCreatelistPopup: false, showAddressListPopup: false };

test.each<[string, AuthOpener, AuthOutcome, string[]]>([
  [
    'any opener',
    {},
    'signed in',
    ['addProductToFavourite', 'onBuyNowCallback true', 'onCallback true', ...lists],
  ],
  ['the basket', noLists, 'guest checkout', ['onBuyNowCallback true', 'onCallback true success']],
  ['any opener', {}, 'closed', []],
  ['the account menu', { loginOriginSource: 'MY_ACCOUNT_MENU' }, 'closed', []],
  [
    'an opener without lists',
    noLists,
    'signed in',
    ['addProductToFavourite', 'onBuyNowCallback true', 'onCallback true'],
  ],
  ['loyalty', { isFromOvanti: true, showFavourites: false }, 'signed in', ['onOvantiCallback']],
  ['loyalty', { isFromOvanti: true }, 'closed', []],
])('%s (%j) hears of "%s": %j', (_, more, outcome, expected) => {
  const { opener, calls, leave } = recorded(more);
  finishAuthJourney(opener, outcome, leave);
  expect(calls).toEqual(['onDismissCallback', 'leave', ...expected]);
});

test('an opener that waits for nothing else is called alone', () => {
  const { opener, calls, leave } = recorded();
  finishAuthJourney({ ...opener, callback: () => calls.push('callback') }, 'signed in', leave);
  expect(calls).toEqual(['callback']);
});

test('a visit through several screens ends once, and a failing opener stops nobody', () => {
  const { opener, calls } = recorded({}, ['onCallback', 'onDismissCallback']);
  opener.onDismissCallback = () => {
    throw new Error('gone');
  };
  const signUp = handOn(opener);
  const verification = handOn(signUp);
  finishAuthJourney(verification, 'signed in');
  finishAuthJourney(signUp, 'closed');
  finishAuthJourney(opener, 'signed in');
  expect(calls).toEqual(['onCallback true']);
});
