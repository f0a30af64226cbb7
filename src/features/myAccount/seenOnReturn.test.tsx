import { act, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { OvantiPayTransactionsScreen } from '@/features/ovantiPay/screens/OvantiPayTransactionsScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { giveTo } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { SavedAddresses } from './addressBook/SavedAddresses';
import { MyCreditScreen } from './screens/MyCreditScreen';
import { MyReviewsScreen } from './screens/MyReviewsScreen';
import { SavedCardsScreen } from './screens/SavedCardsScreen';
import { savedCards } from './services/savedCards';

const { layla } = shoppers;
const Other = () => <Text testID="other" />;

const giveCredit = () => giveTo(layla.email, isHybris ? 'refunds' : 'credit', 30);
const removeAddress = () => {
  accountOf(layla).addresses = accountOf(layla).addresses.slice(1);
};
const removeCard = async () => savedCards.remove((await savedCards.load())[0]);
const removeReview = async () =>
  CustomerCareRepository.deleteReview((await CustomerCareRepository.getReviews())[0].id);

beforeEach(async () => {
  await phone.begin();
  giveCredit();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
});

test.each<[what: string, Screen: ComponentType, id: string | RegExp, change: () => unknown]>([
  ['the credit', MyCreditScreen, 'txtCredit', giveCredit],
  ['the history of the credit', MyCreditScreen, 'walletMovement', giveCredit],
  [
    'movements of the wallet',
    OvantiPayTransactionsScreen,
    'walletMovement',
    () => giveTo(layla.email, 'refunds', 30),
  ],
  ['addresses', SavedAddresses, /^btnDelete_/, removeAddress],
  ['saved cards', SavedCardsScreen, /^btnDelete_/, removeCard],
  ['reviews', MyReviewsScreen, /^review_/, removeReview],
])(
  'going back to %s shows what has changed, and the old content if loading fails',
  async (_what, Screen, id, change) => {
    const rowTexts = () => screen.queryAllByTestId(id).map(({ textContent }) => textContent);
    const leave = () => act(async () => NavigationService.navigationToScreen('home'));
    const comeBack = () => act(async () => NavigationService.goBack());
    await renderScreen(Screen, { store: phone.store, others: { home: Other } });
    await vi.waitFor(() => expect(rowTexts()).not.toEqual([]));
    const before = rowTexts();

    await leave();
    await change();
    sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure: 'error' });
    await comeBack();
    await allQuiet();
    expect(rowTexts()).toEqual(before);

    sandbox.shared.faults.length = 0;
    await leave();
    await comeBack();
    await vi.waitFor(() => expect(rowTexts()).not.toEqual(before));
  },
);
