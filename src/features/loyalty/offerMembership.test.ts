import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { answerWith, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { joinMemory } from './services/joinMemory';
import { type JoinParams, offerMembership } from './services/offerMembership';

const { unlinked, withoutMembership, linkedElsewhere, gold, noMobile } = shoppers;
const FOUND = 'ovantiPopupAccountFoundScreen';
const JOIN = 'ovantiPopupBecomeMemberScreen';

/** The invitations that open, each with its state. The shopper closes them at once. */
async function collectInvitations(isNumberNew = false): Promise<string[]> {
  const invitations: string[] = [];
  const navigate = (route: string, { state, onClosed }: JoinParams) => {
    invitations.push(route, state);
    onClosed();
  };
  await offerMembership({ navigate, isFocused: () => true } as unknown as AppNavigation, { isNumberNew });
  return invitations;
}

const monthLater = () => vi.setSystemTime(Date.now() + 31 * 24 * 60 * 60 * 1000);

async function signIn({ email, password }: typeof gold): Promise<void> {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
}

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await joinMemory.forget();
  await phone.begin();
  return () => vi.useRealTimers();
});

test.each([
  ['a membership that can be linked', unlinked, [FOUND, 'Display']],
  ['no membership', withoutMembership, [JOIN, 'Display']],
  ['a membership of another account', linkedElsewhere, []],
  ['a membership already', gold, []],
  ['no number', noMobile, []],
])('the invitation for a shopper with %s', async (_, shopper, invitations) => {
  await signIn(shopper);
  expect(await collectInvitations()).toEqual(invitations);
});

test.each(['empty', 'null', 'brief'] as const)(
  'after an answer that is "%s" nobody is offered a new membership, which would replace the one with the points',
  async (failure) => {
    const path = isHybris ? '/loyalty/lookup' : '/loyalty/members';
    if (failure === 'brief') answerWith(path, {});
    else sandbox.shared.faults.push({ path, times: 9, delay: 0, failure });
    await signIn(unlinked);
    expect(await collectInvitations()).toEqual([]);
  },
);

test('the invitation comes again after a month, but not after a refusal, until the number changes', async () => {
  await signIn(withoutMembership);
  expect(await collectInvitations()).toEqual([JOIN, 'Display']);
  expect(await collectInvitations()).toEqual([]);
  monthLater();
  await signIn(withoutMembership);
  expect(await collectInvitations()).toEqual([JOIN, 'RemindingDisplay']);
  await joinMemory.setState('DontEnrollRequest');
  monthLater();
  await signIn(withoutMembership);
  expect(await collectInvitations()).toEqual([]);
  expect(await collectInvitations(true)).toEqual([JOIN, 'Display']);
});
