/*
 * Tests the inbox against a simulated shop and simulated message kits: loading and opening
 * messages, registering the phone for them, and asking for permission. Most tests sign in the same
 * shopper, then change the sandbox through switches, faults or held answers before the call they
 * examine. Loading runs behind dispatched actions, so its results are awaited in the store, while
 * registrations are read from the sandbox itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import * as incomingLinks from '@/navigation/incomingLinks';
import { Device } from '@/platform/Device';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { PushDevice } from '@/platform/PushDevice';
import * as permission from '@/platform/PushPermission';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { getKitCalls } from '@/testing/kits';
import { devicesOf, sendToInbox } from '@/testing/messages';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { BloomreachNotifications } from './models/BloomreachNotifications';
import { Notifications } from './models/Notifications';
import { allowMessages, stopMessages } from './services/messagesMayCome';
import { openMessage } from './services/openMessage';
import { NotificationSelector } from './state/NotificationSelector';
import { NotificationsActions } from './state/NotificationsActions';

const { layla } = shoppers;
const RATED = 'delivery_nps_notification_clicked';

const stateOf = () => phone.store.getState();
/**
 * Undefined while the store holds no list, which the sign-out test tells apart from a list that is
 * empty.
 */
const titles = () => NotificationSelector.getNotificationsState(stateOf())?.map(({ heading }) => heading);
const unread = () => NotificationSelector.getNotificationCountState(stateOf());
/**
 * List and count are loaded by separate actions, and neither is awaited here. Callers have to wait
 * for the result they need.
 */
const load = () => {
  phone.store.dispatch(NotificationsActions.getNotifications());
  phone.store.dispatch(NotificationsActions.getNotificationsCount());
};
/**
 * The switch stays as it is set for the rest of the test, so a second call for another kit adds to
 * the first.
 */
const turn = (kit: string, value: 'is down' | 'hangs') => {
  sandbox.shared.settingsOf('kits').switches[kit] = value;
};

async function signIn(): Promise<void> {
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  // The tests read the store right afterwards, so this waits until the profile has arrived there.
  await vi.waitFor(() => expect(UserSelector.getUserProfile(stateOf())).toBeTruthy());
}

beforeEach(() => phone.begin());

test('the inbox shows the messages of both kits, except those without a link', async () => {
  await signIn();
  load();
  await vi.waitFor(() =>
    expect(titles()).toEqual([
      'New In this week',
      'How was your order?',
      'Your points are waiting',
      'Welcome',
    ]),
  );
  await vi.waitFor(() => expect(unread()).toBe(2));
});

test.each(['is down', 'hangs'] as const)(
  'if one kit %s, the other’s messages are shown; only if both fail is there an error',
  async (state) => {
    await signIn();
    turn('Engagement', state);
    load();
    // A kit that hangs has to be given up before the other's messages can appear, so this waits up
    // to five seconds instead of the usual one.
    await vi.waitFor(() => expect(titles()).toEqual(['New In this week', 'How was your order?']), 5000);
    // Engagement is still failing from above, so from here on neither kit answers.
    turn('MoEngage', 'is down');
    load();
    await vi.waitFor(
      () => expect(NotificationSelector.getNotificationErrorState(stateOf())).toBeTruthy(),
      5000,
    );
    // The failed load leaves the two messages of the load before it in place.
    expect(titles()).toHaveLength(2);
  },
);

test('a pressed message counts as read, and the next shopper does not see it', async () => {
  await signIn();
  const title = 'Your Feedback matters!';
  // Sent before loading, so the count starts at 3, one more than the 2 of the sandbox's own
  // messages.
  sendToInbox(sandbox.shared, layla.email, { kit: 'Engagement', title, text: '', link: '/offers' });
  load();
  await vi.waitFor(() => expect(unread()).toBe(3));
  const question = NotificationSelector.getNotificationsState(stateOf())!.find(
    ({ heading }) => heading === title,
  )!;
  await openMessage(question);
  await vi.waitFor(() => expect(unread()).toBe(2));
  const answers = () => getKitCalls('GoogleAnalytics').filter(({ facts }) => facts[0] === RATED);
  // The rating event is expected once where isHybris holds, and not at all elsewhere.
  await vi.waitFor(() => expect(answers()).toHaveLength(isHybris ? 1 : 0));
  await AuthService.signOut();
  expect(unread()).toBe(0);
  expect(titles()).toBeUndefined();
});

test('a pressed message opens at once, though its kit hangs', async () => {
  await signIn();
  load();
  await vi.waitFor(() => expect(unread()).toBe(2));
  const open = vi.spyOn(incomingLinks, 'openFromOutside');
  turn('MoEngage', 'hangs');
  // Not awaited yet, because the link must have been opened by the time the call returns its
  // promise. Awaiting it first would also pass if opening waited for the kit.
  const opening = openMessage(NotificationSelector.getNotificationsState(stateOf())![0]);
  expect(open).toHaveBeenCalledOnce();
  await opening;
});

test('a phone gets messages about orders only while its shopper is signed in and wants them', async () => {
  const devices = () => devicesOf(sandbox.shared, layla.id).size;
  sandbox.shared.settingsOf('phone').switches.push = 'yes';
  await permission.askForPush();
  // The phone has its permission here but no shopper, so nothing may be registered.
  await allowMessages();
  expect(devices()).toBe(0);
  await signIn();
  await allowMessages();
  expect(devices()).toBe(1);
  await stopMessages();
  expect(devices()).toBe(0);
  // The phone is registered even if the answer is lost.
  sandbox.shared.faults.push({ path: 'addNotifDevice', times: 1, delay: 0, failure: 'lost' });
  await allowMessages();
  expect(devices()).toBe(1);
  // Messages are switched on again before the answer to switching them off.
  const letThrough = holdAnswers(({ url }) => url.includes('removeNotifDevice'));
  // Left running on purpose. The sandbox removes the phone, but its answer is held back, so the
  // next registration overlaps with this call.
  const stopped = stopMessages();
  await vi.waitFor(() => expect(devices()).toBe(0));
  await allowMessages();
  // Now the answer to the removal arrives after the newer registration. If it made the app forget
  // that registration, signing out could leave the phone behind, which the last check would show.
  letThrough();
  await stopped;
  await AuthService.signOut();
  expect(devices()).toBe(0);
});

test('a refused call leaves no phone without messages, and none with those of the former shopper', async () => {
  const devices = () => devicesOf(sandbox.shared, layla.id).size;
  // Each fault hits one call and is then used up, so a second attempt gets through.
  const refuse = (path: string) => sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
  sandbox.shared.settingsOf('phone').switches.push = 'yes';
  await permission.askForPush();
  await signIn();
  refuse('addNotifDevice');
  await allowMessages();
  // The first call was refused, so the phone appears only through a later attempt, and the test
  // gives it time.
  await vi.waitFor(() => expect(devices()).toBe(1));
  refuse('removeNotifDevice');
  await AuthService.signOut();
  // Checked without waiting: the phone has to be gone once signing out has resolved, even though
  // the first removal was refused.
  expect(devices()).toBe(0);
});

test('a phone whose id comes late gets its shopper’s messages all the same', async () => {
  sandbox.shared.settingsOf('phone').switches.push = 'yes';
  await permission.askForPush();
  await signIn();
  // Only the first request gets an empty id. Later ones reach the real method, so a further
  // attempt can register the phone.
  vi.spyOn(PushDevice, 'getUserId').mockResolvedValueOnce('');
  await allowMessages();
  await vi.waitFor(() => expect(devicesOf(sandbox.shared, layla.id).size).toBe(1));
});

// The template comes as JSON text or as an object, and both forms must be recognised as a
// carousel, which shows no picture of its own. Other templates, unreadable text, the text "null"
// and missing data all keep the message's picture.
test.each([
  ['{"richPush":{"displayName":"SimpleImageCarousel"}}', ''],
  [{ richPush: { displayName: 'SimpleImageCarousel' } }, ''],
  ['{"richPush":{"displayName":"StylizedBasic"}}', 'a.png'],
  ['no json', 'a.png'],
  ['null', 'a.png'],
  [undefined, 'a.png'],
])('a message whose template is %j shows the picture "%s"', (moeFeatures, picture) => {
  const message = readModel(Notifications, { imageURL: 'a.png', additionalData: { moeFeatures } });
  expect(message.imageURL).toBe(picture);
});

test('a message of the engagement kit without a read mark counts as read', () => {
  expect(readModel(BloomreachNotifications, { content: { title: 'A' } }).read).toBe(true);
});

// The columns are the name, the system version, whether it is Android, whether a refusal was
// noted, and whether the system's question is expected.
test.each([
  ['Android 14', '14', true, false, true],
  ['Android 14 after two refusals', '14', true, true, false],
  ['Android 12, which never asks', '12', true, false, false],
  ['an iPhone', '17', false, false, true],
])(
  'who wants messages on %s gets the question, or else the phone’s settings',
  async (_, version, isAndroid, wasRefused, isAsked) => {
    vi.spyOn(PlatformUtils, 'isAndroid').mockReturnValue(isAndroid);
    vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(!isAndroid);
    vi.spyOn(Device, 'systemVersion', 'get').mockReturnValue(version);
    // The same key under which AndroidOptIn notes that the system wanted a reason, so true stands
    // for an earlier refusal.
    await LocalStorage.set('showRationaleValue', wasRefused);
    vi.spyOn(permission, 'pushState').mockResolvedValue({ hasPrompted: false, notificationsEnabled: false });
    vi.spyOn(permission, 'canAskForPush').mockResolvedValue(true);
    const askForPush = vi.spyOn(permission, 'askForPush').mockResolvedValue(false);
    const openPushSettings = vi.spyOn(permission, 'openPushSettings').mockResolvedValue();
    await allowMessages();
    // Both counts are compared, so that exactly one way is taken: [1, 0] is the question, [0, 1]
    // the settings.
    expect([askForPush, openPushSettings].map(({ mock }) => mock.calls.length)).toEqual(
      isAsked ? [1, 0] : [0, 1],
    );
  },
);
