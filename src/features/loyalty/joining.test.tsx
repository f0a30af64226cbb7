import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NotificationCenterScreen } from '@/features/notifications/screens/NotificationCenterScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { ConfirmMobileNumberScreen } from '@/features/signIn/screens/ConfirmMobileNumberScreen';
import { LocaleService } from '@/i18n/LocaleService';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { getKitCalls } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { holdAnswers, holdBack } from '@/testing/shop';
import { accountOf, cast, sentMessages } from '@/testing/shoppers';
import { AccountMembership } from './components/AccountMembership';
import { LoyaltyWidget } from './components/LoyaltyWidget';
import { LoyaltyCreateScreen } from './screens/LoyaltyCreateScreen';
import { LoyaltyErrorScreen } from './screens/LoyaltyErrorScreen';
import { LoyaltyScreen } from './screens/LoyaltyScreen';
import { OvantiPopupAccountFoundScreen } from './screens/OvantiPopupAccountFoundScreen';
import { joinMemory } from './services/joinMemory';
import { joinProgramme } from './services/joinProgramme';
import { LoyaltyService } from './services/LoyaltyService';
import { NumberKind } from './services/LoyaltyServiceTypes';
import { reloadMemberAndProfile } from './services/reloadMemberAndProfile';
import { LoyaltyActions } from './state/LoyaltyActions';
import { LoyaltySelector } from './state/LoyaltySelector';

const people = isHybris ? cast.ae : cast.kw;
const press = (testId: string) => act(async () => void fireEvent.click(screen.getByTestId(testId)));
const isMember = () => LoyaltySelector.loyalty(phone.store.getState())?.isLinkedToUser;

const Stack = createNativeStackNavigator();
const Verification = () => (
  <Stack.Navigator>
    <Stack.Screen name={'confirmMobileNumber'} component={ConfirmMobileNumberScreen} />
  </Stack.Navigator>
);
const PopUp = () => (
  <Stack.Navigator>
    <Stack.Screen name={'ovantiPopupAccountFoundScreen'} component={OvantiPopupAccountFoundScreen} />
  </Stack.Navigator>
);
const Account = () => <AccountMembership reportSignIn={() => {}} />;
const Offer = () => <LoyaltyWidget origin="orderConfirmation" points={120} />;

async function signIn({ email, password, country }: typeof people.layla): Promise<void> {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
}

async function enterSentCode(): Promise<void> {
  const [box] = await screen.findAllByTestId('txtCode1');
  fireEvent.change(box, { target: { value: /\d+$/.exec(sentMessages().at(-1)?.text ?? '')?.[0] } });
  await act(async () => void fireEvent.click(screen.getAllByTestId('btnIsSubmitButton').at(-1)!));
}

test.each([
  ['found is linked', people.unlinked],
  ['new is created', people.withoutMembership],
])('a membership that is %s once the mobile number is verified', async (_, person) => {
  accountOf(person).mobile.verified = false;
  await signIn(person);
  await renderScreen(Offer, { store: phone.store, others: { authStack: Verification } });
  await screen.findByTestId('btn1TestId');
  await press('btn1TestId');
  await enterSentCode();
  const record = () => LoyaltySelector.loyalty(phone.store.getState());
  await waitFor(() => expect(isMember() || record()?.isAccountCreationInProgress).toBe(true));
  // A new membership shows with the next visit.
  await act(() => dispatchAndWait((callback) => LoyaltyActions.getLoyalty({ callback })));
  expect(isMember()).toBe(true);
  expect(accountOf(person)).toMatchObject({ mobile: { verified: true }, loyalty: { state: 'LINKED' } });
  expect(screen.queryByTestId('txtCode1')).toBeNull();
});

test('the inbox offers to link the shopper’s membership, and reports when it is linked', async () => {
  await signIn(people.unlinked);
  const linkReport = () =>
    getKitCalls('GoogleAnalytics').find(({ facts }) =>
      ['ovanti_account_confirmed', 'notification_link_ovanti'].includes(`${facts[0]}`),
    );
  await renderScreen(NotificationCenterScreen, { store: phone.store, others: { authStack: PopUp } });
  await screen.findByTestId('btnStartLinkOvantiNotificationsScreen');
  await press('btnStartLinkOvantiNotificationsScreen');
  await screen.findByTestId('btnLinkYourOvantiAccount');
  expect(linkReport()).toBeUndefined();
  await press('btnLinkYourOvantiAccount');
  await waitFor(() => expect(linkReport()).toBeTruthy());
  const { cardNumber } = accountOf(people.unlinked).loyalty;
  // Only one back end tells the card of a membership that was found.
  expect(linkReport()?.facts[1]).toEqual(
    isHybris ? { status: 'linked_ovanti', ovanti_id: cardNumber } : { status: 'linked' },
  );
  await allQuiet();
  expect(screen.queryByTestId('btnStartLinkOvantiNotificationsScreen')).toBeNull();
});

test('the account’s card gets the points of a membership that was just linked', async () => {
  await signIn(people.unlinked);
  await renderScreen(Account, { store: phone.store });
  await screen.findByTestId('btnJoinCard');
  await act(() => joinProgramme('link'));
  act(reloadMemberAndProfile);
  await screen.findByTestId('txtPoints');
});

test('the inbox does not offer the membership of a number that is not verified', async () => {
  accountOf(people.unlinked).mobile.verified = false;
  await signIn(people.unlinked);
  await renderScreen(NotificationCenterScreen, { store: phone.store });
  await screen.findByTestId('btnStartEnableNotificationsScreen');
  await allQuiet();
  expect(screen.queryByTestId('btnStartLinkOvantiNotificationsScreen')).toBeNull();
});

test('a membership can be created with another number once that is verified', async () => {
  const number = isHybris ? '501987654' : '51987654';
  await signIn(people.newcomer);
  await renderScreen(LoyaltyCreateScreen, {
    store: phone.store,
    others: { authStack: Verification },
  });
  const field = await screen.findByTestId('txtNewMemberNumber');
  fireEvent.change(field, { target: { value: number } });
  await press('btnIsSubmitButton');
  await enterSentCode();
  await waitFor(() => expect(isMember()).toBe(true));
  expect(accountOf(people.newcomer).mobile.number).toBe(number);
});

test('a number that turns out to have a membership keeps it, with its points', async () => {
  const person = people.unlinked;
  accountOf(person).mobile.verified = false;
  const { cardNumber } = accountOf(person).loyalty;
  await signIn(person);
  await renderScreen(LoyaltyScreen, {
    store: phone.store,
    others: { loyaltyStack: LoyaltyCreateScreen, authStack: Verification },
  });
  await screen.findByTestId('btnLinkMembership');
  act(() => NavigationService.navigationToScreen('loyaltyStack'));
  await screen.findByTestId('txtNewMemberNumber');
  await act(async () => void fireEvent.click(screen.getAllByTestId('btnIsSubmitButton').at(-1)!));
  await enterSentCode();
  await screen.findByTestId('btnClaimFound');
  expect(accountOf(person).loyalty).toMatchObject({ state: 'UNLINKED', cardNumber });
});

test.each([
  ['once the number is verified', false],
  ['after a new one was offered', true],
])('a membership that shows only %s is offered, not replaced', async (_, isVerified) => {
  const person = people.unlinked;
  accountOf(person).mobile.verified = isVerified;
  const { cardNumber } = accountOf(person).loyalty;
  const tellMembership = reword('"UNLINKED_ACCOUNT"', '"NO_ACCOUNT"');
  await signIn(person);
  await renderScreen(Offer, { store: phone.store, others: { authStack: Verification } });
  await screen.findByTestId('btn1TestId');
  if (isVerified) tellMembership();
  await press('btn1TestId');
  if (!isVerified) {
    await screen.findAllByTestId('txtCode1');
    tellMembership();
    await enterSentCode();
  }
  // Says that the found membership is somebody else's.
  await screen.findByTestId('btn2TestId');
  expect(accountOf(person).loyalty).toMatchObject({ state: 'UNLINKED', cardNumber });
});

test('a membership record requested before the link does not undo the linked state', async () => {
  await signIn(people.unlinked);
  let recordRequests = 0;
  const letThrough = holdBack(({ method, url }) => {
    const isRecord = method === 'GET' && /\/(loyalty|member)(\?|$)/.test(url);
    recordRequests += Number(isRecord);
    return isRecord && recordRequests === 1;
  });
  phone.store.dispatch(LoyaltyActions.getLoyalty());
  await waitFor(() => expect(recordRequests).toBe(1));
  accountOf(people.unlinked).loyalty.state = 'LINKED';
  reloadMemberAndProfile();
  await waitFor(() => expect(isMember()).toBe(true));
  // The late answer has the state from before the link.
  accountOf(people.unlinked).loyalty.state = 'UNLINKED';
  letThrough();
  await allQuiet();
  expect(isMember()).toBe(true);
});

test('who has the former number of a member can refuse that membership and create a new one', async () => {
  const { loyalty } = accountOf(people.unlinked);
  const { cardNumber } = loyalty;
  await signIn(people.unlinked);
  await renderScreen(LoyaltyScreen, { store: phone.store });
  await screen.findByTestId('btnRefuseFound');
  await press('btnRefuseFound');
  expect(screen.queryByTestId('btnClaimFound')).toBeNull();
  await press('btnCreateMembership');
  await screen.findByTestId('memberCard');
  expect(loyalty.cardNumber).not.toBe(cardNumber);
});

test('the membership of another number is offered, though the earlier one was refused', async () => {
  await signIn(people.unlinked);
  await renderScreen(Offer, { store: phone.store });
  await screen.findByTestId('btn2TestId');
  await press('btn2TestId');
  await waitFor(() => expect(screen.queryByTestId('btn2TestId')).toBeNull());
  // What follows the confirmation of a new number.
  accountOf(people.unlinked).mobile.number = isHybris ? '501987654' : '51987654';
  act(() => void phone.store.dispatch(LoyaltyActions.resetLoyalty()));
  await act(() => AuthService.reloadProfile());
  await screen.findByTestId('btn2TestId');
});

test('the membership of a number that was changed on another phone is offered, not replaced', async () => {
  const { loyalty, mobile } = accountOf(people.unlinked);
  const { cardNumber } = loyalty;
  await signIn(people.unlinked);
  await joinMemory.setNotMine();
  await renderScreen(LoyaltyScreen, { store: phone.store });
  await screen.findByTestId('btnCreateMembership');
  mobile.number = isHybris ? '501987654' : '51987654';
  await press('btnCreateMembership');
  await screen.findByTestId('btnClaimFound');
  expect(loyalty).toMatchObject({ state: 'UNLINKED', cardNumber });
});

test.each([
  ['of the shopper’s own number makes room for a new one', '', 'memberCard'],
  ['of another number doesn’t give up the own one', '"mobileNumber":"96551987654",', 'btnClaimFound'],
])('a refused membership %s', async (_, otherNumber, next) => {
  const { loyalty } = accountOf(people.unlinked);
  const { cardNumber } = loyalty;
  loyalty.state = 'VERIFICATION_COMPLETED';
  reword('"loyaltyLinkingMode"', `${otherNumber}"loyaltyLinkingMode"`);
  await signIn(people.unlinked);
  await renderScreen(LoyaltyScreen, { store: phone.store });
  await screen.findByTestId('btnCreateInstead');
  await press('btnCreateInstead');
  await screen.findByTestId(next);
  expect(loyalty.cardNumber === cardNumber).toBe(otherNumber !== '');
});

test('a membership that was refused before its number was confirmed is not offered once more', async () => {
  const { loyalty, mobile } = accountOf(people.unlinked);
  const { cardNumber } = loyalty;
  loyalty.state = 'VERIFICATION_COMPLETED';
  mobile.verified = false;
  await signIn(people.unlinked);
  const others = { loyaltyStack: LoyaltyCreateScreen, authStack: Verification };
  await renderScreen(LoyaltyScreen, { store: phone.store, others });
  await screen.findByTestId('btnCreateInstead');
  await press('btnCreateInstead');
  await screen.findByTestId('txtNewMemberNumber');
  await act(async () => void fireEvent.click(screen.getAllByTestId('btnIsSubmitButton').at(-1)!));
  await enterSentCode();
  await screen.findByTestId('memberCard');
  expect(loyalty.cardNumber).not.toBe(cardNumber);
});

test('who has tried to link an unknown number is offered the own membership, not a new one', async () => {
  const { loyalty } = accountOf(people.unlinked);
  const { cardNumber } = loyalty;
  await signIn(people.unlinked);
  await LoyaltyService.link(NumberKind.mobile, isHybris ? '971501987654' : '96551987654');
  await LoyaltyService.requestCode('SMS');
  await LoyaltyService.checkCode('SMS', /\d+$/.exec(sentMessages().at(-1)!.text)![0]);
  await renderScreen(LoyaltyScreen, { store: phone.store });
  const create = await screen.findByText('Create an Ovanti account');
  await act(async () => void fireEvent.click(create));
  await screen.findByTestId('btnClaimFound');
  await press('btnClaimFound');
  await screen.findByTestId('memberCard');
  expect(loyalty.cardNumber).toBe(cardNumber);
});

test('a membership that was found for a shopper who has left is not offered to the next one', async () => {
  await signIn(people.unlinked);
  let heldCount = 0;
  const answer = holdAnswers(({ url }) => {
    const isLookUp = url.includes(isHybris ? '/loyalty/lookup' : '/loyalty/members');
    if (isLookUp) heldCount += 1;
    return isLookUp;
  });
  const joining = joinProgramme('create');
  await waitFor(() => expect(heldCount).toBe(1));
  await AuthService.signOut();
  const { email, password } = people.withoutMembership;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  answer();
  await joining;
  expect((await LoyaltyService.loadMember()).accountEnquiryStatus).not.toBe(
    AccountEnquiryStatus.UnLinkedAccount,
  );
});

test('after creating a membership the page waits for it instead of offering it again', async () => {
  const person = people.withoutMembership;
  await signIn(person);
  await renderScreen(LoyaltyScreen, { store: phone.store });
  await screen.findByTestId('btnCreateMembership');
  const letThrough = holdBack(({ method, url }) => method === 'GET' && /\/(loyalty|member)(\?|$)/.test(url));
  await press('btnCreateMembership');
  await waitFor(() => expect(accountOf(person).loyalty.state).toBe('LINKED'));
  await waitFor(() => expect(screen.queryByTestId('btnCreateMembership')).toBeNull());
  letThrough();
  await screen.findByTestId('memberCard');
});

test('a number whose membership belongs to another account gets an explanation, not a new membership', async () => {
  await signIn(people.linkedElsewhere);
  await renderScreen(LoyaltyScreen, { store: phone.store, others: { loyaltyStack: LoyaltyErrorScreen } });
  await screen.findByTestId('btnCreateMembership');
  await press('btnCreateMembership');
  expect((await screen.findByTestId('txtLoyaltyErrorTitle')).textContent).toContain('another account');
});

test.runIf(isHybris)('a member whose record fails to load still sees the points of an order', async () => {
  sandbox.shared.faults.push({ path: '/users/current/loyalty', times: 9, delay: 0, failure: 'error' });
  await signIn(people.member);
  await AuthService.reloadProfile();
  await renderScreen(Offer, { store: phone.store });
  expect((await screen.findByTestId('lblTitleTxt')).textContent).toContain('120');
  act(() => void phone.store.dispatch(LoyaltyActions.getLoyalty()));
  expect(screen.queryByTestId('lblTitleTxt'), 'while the record is requested again').not.toBeNull();
  sandbox.shared.faults.length = 0;
  await waitFor(() => expect(LoyaltySelector.loyaltyLoading(phone.store.getState())).toBe(false));
  await act(() => dispatchAndWait((callback) => LoyaltyActions.getLoyalty({ callback })));
  act(() => void phone.store.dispatch(LoyaltyActions.resetLoyalty()));
  expect(screen.queryByTestId('lblTitleTxt'), 'while a changed number’s record is requested').toBeNull();
  // The profile has this outside its loyalty record.
  expect(LoyaltySelector.loyaltyInProfile(phone.store.getState())?.isTierBenefitEnabled).toBe(true);
});
