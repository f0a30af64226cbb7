/*
 * Checks the segments that pages get from the personalisation service, first for a guest and then
 * across a sign-in. The sandbox plays the service, and its switch decides whether a segment is
 * told.
 */
import { expect, test, vi } from 'vitest';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { cast } from '@/testing/shoppers';
import { readAudience } from './audience';

test('a guest sees the pages of the segment that the personalisation service tells, for each page its own', async () => {
  need('experiments');
  sandbox.shared.settingsOf('monetate').switches[ABTestSlotNode.USER_SEGMENTATION] = 'visible';
  const store = startStore();
  store.dispatch(UserActions.fetchUserSegmentation());
  // Repeats until the answer is in the store, because the dispatch doesn't wait for it.
  await vi.waitFor(async () => expect((await readAudience('men')).segments).toEqual(['new']));
  expect((await readAudience('women')).segments).toEqual(['frequent']);
});

test('who signs in doesn’t go on seeing the pages of the guests’ segment', async () => {
  need('experiments');
  const { switches } = sandbox.shared.settingsOf('monetate');
  switches[ABTestSlotNode.USER_SEGMENTATION] = 'visible';
  const { country, email, password } = isHybris ? cast.ae.regular : cast.kw.regular;
  await LocaleService.setLocale({ country });
  await phone.begin();
  phone.store.dispatch(UserActions.fetchUserSegmentation());
  // Makes sure that the guest has a segment; otherwise the last check would prove nothing.
  expect((await readAudience('women')).segments).toEqual(['frequent']);
  // Switched before the sign-in, so that a 'frequent' seen afterwards could only be left over from
  // the guest.
  switches[ABTestSlotNode.USER_SEGMENTATION] = 'control';
  const token = await AuthService.signInWithPassword(email, password);
  // Hybris reads the page once entering has finished, the other root right after the password was
  // accepted.
  const pageAfterSignIn = isHybris
    ? AuthService.enter(token).then(() => readAudience('women'))
    : readAudience('women');
  expect((await pageAfterSignIn).segments).toEqual(isHybris ? [] : ['registered']);
});
